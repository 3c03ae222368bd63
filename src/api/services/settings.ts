/*
 * Tells the server which language the customer has chosen.
 */
import {post} from '../client';
import {Paths} from '../paths';
import type {Text} from './fields';

export const settingsApi = {
  changeLanguage: (language: Text) => post(Paths.setting.changeLanguage, {language}),
};
