/*
 * Binds the shared electricity pages to PEA or MEA, giving each scene a component of its own.
 */
import type {SceneProps} from '@/navigation/sceneProps';
import {ElectricityInfos} from './ElectricityInfos';
import {ElectricityMain} from './ElectricityMain';
import {ElectricityScan} from './ElectricityScan';

type Main = SceneProps['BillPaymentPEAMain'];

/**
 * `authority` stands after the spread, so nothing among the given props can replace it. The MEA
 * page takes props of the same shape.
 */
export const BillPaymentPEAMain = (given: Main) => <ElectricityMain {...given} authority="PEA" />;
export const BillPaymentPEAScan = () => <ElectricityScan authority="PEA" />;
export const BillPaymentPEAInfos = () => <ElectricityInfos authority="PEA" />;
export const BillPaymentMEAMain = (given: Main) => <ElectricityMain {...given} authority="MEA" />;
export const BillPaymentMEAScan = () => <ElectricityScan authority="MEA" />;
export const BillPaymentMEAInfos = () => <ElectricityInfos authority="MEA" />;
