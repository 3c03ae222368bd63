/*
 * Looks up the kit's short labels in the language that is current at the time of the call. The
 * type of the keys is taken from the `EN` half of the table, so a new word has to be added there
 * and under `TH` alike.
 */
import {currentLocale} from '@/i18n/locale';

/** The kit's own words, most of them said by a screen reader for controls that show a picture in place of a text. */
const names = {
  EN: {
    addFavorite: 'Add to favorites',
    barcode: 'Barcode',
    choosePicture: 'Choose a picture',
    clear: 'Clear',
    close: 'Close',
    currentLocation: 'Current location',
    deleteDigit: 'Delete',
    fingerprint: 'Fingerprint',
    newMessages: 'New messages',
    nextPage: 'Next page',
    notYet: 'Coming soon',
    noCamera: 'There is no camera to scan with',
    period: 'Period',
    point: 'Decimal point',
    previousPage: 'Previous page',
    qrCode: 'QR code',
    shopList: 'List of shops',
    takePicture: 'Take a picture',
  },
  TH: {
    addFavorite: 'เพิ่มรายการโปรด',
    barcode: 'บาร์โค้ด',
    choosePicture: 'เลือกรูปภาพ',
    clear: 'ล้าง',
    close: 'ปิด',
    currentLocation: 'ตำแหน่งปัจจุบัน',
    deleteDigit: 'ลบ',
    fingerprint: 'ลายนิ้วมือ',
    newMessages: 'มีข้อความใหม่',
    nextPage: 'หน้าถัดไป',
    notYet: 'พบกันเร็ว ๆ นี้',
    noCamera: 'ไม่มีกล้องสำหรับสแกน',
    period: 'ช่วงเวลา',
    point: 'จุดทศนิยม',
    previousPage: 'หน้าก่อนหน้า',
    qrCode: 'คิวอาร์โค้ด',
    shopList: 'รายชื่อร้านค้า',
    takePicture: 'ถ่ายภาพ',
  },
};

/**
 * The locale is read at each call: a name kept in a constant would not follow a change of
 * language. Under `TH`, `clear` gives 'ล้าง'.
 */
export const controlName = (control: keyof typeof names.EN) => names[currentLocale()][control];
