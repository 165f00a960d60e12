/** Exposes advertisements and connection messages to the app container and the console. */
import * as wrapper from './ads/ads.ts';
import { expose } from './game/tidora.ts';

const { ads, ...operations } = wrapper;
expose(ads);
expose(operations);
