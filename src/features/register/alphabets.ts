import {format_eng_language, format_thai_language} from '@/util/formatter';

const local = '[A-Za-z\\d./=?^_-]+';
const host = '(?:\\[\\d{1,3}(?:\\.\\d{1,3}){3}\\]|(?:[A-Za-z\\d-]+\\.)+[A-Za-z]{2,})';
const address = new RegExp(`^${local}@${host}$`);

/** Whether the letters of each field are those that it takes. */
export const alphabets = {
  first_name: format_thai_language,
  last_name: format_thai_language,
  email: (text: string) => address.test(text),
  first_nameEN: format_eng_language,
  last_nameEN: format_eng_language,
};
