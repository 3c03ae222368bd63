/**
 * Builds the list of nationalities as English words, with Thai first and the rest in alphabetical
 * order.
 */
export const THAI = 'Thai';

/**
 * A space parts the entries, so each is one word. Without the space that ends a line, 'Cambodian'
 * and 'Canadian' would merge into one entry.
 */
const others =
  'American Argentine Australian Austrian Bangladeshi Belgian Bhutanese Brazilian British Bruneian Burmese Cambodian ' +
  'Canadian Chilean Chinese Colombian Croatian Cuban Czech Danish Dutch Egyptian Estonian Ethiopian Filipino Finnish ' +
  'French German Ghanaian Greek Hungarian Icelandic Indian Indonesian Iranian Iraqi Irish Israeli Italian Japanese ' +
  'Jordanian Kazakh Kenyan Korean Kuwaiti Laotian Latvian Lebanese Lithuanian Malaysian Maldivian Mexican Mongolian ' +
  'Moroccan Nepalese Nigerian Norwegian Omani Pakistani Peruvian Polish Portuguese Qatari Romanian Russian Saudi ' +
  'Singaporean Slovak Spanish Swedish Swiss Taiwanese Turkish Vietnamese';

export const nationalities = [THAI, ...others.split(' ')];
