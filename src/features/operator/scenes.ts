/*
 * Ties the names of the scenes to the screens that show them. Each product has a loader, and the
 * same loader is handed to the five steps of its road: number, choice or bill, summary, PIN and
 * slip. Nothing of the products is loaded when the table is built, since the loaders only run when
 * a scene is loaded.
 */
import type {Screens} from '@/navigation/sceneTable';
import {bill, menu, number, packages, pin, slip, summary, topup} from './steps';

/**
 * A dynamic import, so the table does not pull in the products and what they import. The module is
 * evaluated once, and later calls get the same one.
 */
const products = () => import('./products');
const aisTopup = async () => (await products()).topups.ais;
const aisPackage = async () => (await products()).packages.ais;
/**
 * The key is only "mobile", but the row is the mobile bill of AIS.
 */
const aisBill = async () => (await products()).bills.mobile;
const aisFibre = async () => (await products()).bills.fibre;
const dtacTopup = async () => (await products()).topups.dtac;
const trueMoveTopup = async () => (await products()).topups.trueMove;
const trueMovePackage = async () => (await products()).packages.trueMove;

/**
 * The second step tells the kinds apart: topup, packages or bill. It has to fit the loader,
 * because topup and packages need a product with a price step. The check against Screens leaves
 * the exact keys in the type.
 */
export const screens = {
  BillPaymentAisMain: menu('ais'),
  BillPaymentDtacMain: menu('dtac'),
  BillPayTrueMoveHMain: menu('trueMove'),

  BillPayAisTopupAccount: number(aisTopup),
  BillPayAisTopupSelect: topup(aisTopup),
  BillPayAisTopupInfo: summary(aisTopup),
  BillPayAisTopupConfirm: pin(aisTopup),
  BillPayAisTopupSlip: slip(aisTopup),

  BillPayAisPackageInternetAccount: number(aisPackage),
  BillPayAisPackageInternetSelect: packages(aisPackage),
  BillPayAisPackageInternetInfo: summary(aisPackage),
  BillPayAisPackageInternetConfirm: pin(aisPackage),
  BillPayAisPackageInternetSlip: slip(aisPackage),

  BillPaymentAisBillAccount: number(aisBill),
  BillPaymentAisBillInquiry: bill(aisBill),
  BillPaymentAisBillInfo: summary(aisBill),
  BillPaymentAisBillConfirm: pin(aisBill),
  BillPaymentAisBillSlip: slip(aisBill),

  BillPaymentAisFiberAccount: number(aisFibre),
  BillPaymentAisFiberInquiry: bill(aisFibre),
  BillPaymentAisFiberInfo: summary(aisFibre),
  BillPaymentAisFiberConfirm: pin(aisFibre),
  BillPaymentAisFiberSlip: slip(aisFibre),

  BillPayDtacTopupAccount: number(dtacTopup),
  BillPayDtacTopupSelect: topup(dtacTopup),
  BillPayDtacTopupInfo: summary(dtacTopup),
  BillPayDtacTopupConfirm: pin(dtacTopup),
  BillPayDtacTopupSlip: slip(dtacTopup),

  BillPayTrueMoveHTopupAccount: number(trueMoveTopup),
  BillPayTrueMoveHTopupSelect: topup(trueMoveTopup),
  BillPayTrueMoveHTopupInfo: summary(trueMoveTopup),
  BillPayTrueMoveHTopupConfirm: pin(trueMoveTopup),
  BillPayTrueMoveHTopupSlip: slip(trueMoveTopup),

  BillPayTrueMoveHPackageInternetAccount: number(trueMovePackage),
  BillPayTrueMoveHPackageInternetSelect: packages(trueMovePackage),
  BillPayTrueMoveHPackageInternetInfo: summary(trueMovePackage),
  BillPayTrueMoveHPackageInternetConfirm: pin(trueMovePackage),
  BillPayTrueMoveHPackageInternetSlip: slip(trueMovePackage),
} satisfies Screens;
