import {currentLocale} from '@/i18n/locale';

/** What a screen reader says for controls that show a picture in place of a text. */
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
    point: 'จุดทศนิยม',
    previousPage: 'หน้าก่อนหน้า',
    qrCode: 'คิวอาร์โค้ด',
    shopList: 'รายชื่อร้านค้า',
    takePicture: 'ถ่ายภาพ',
  },
};

export const controlName = (control: keyof typeof names.EN) => names[currentLocale()][control];
