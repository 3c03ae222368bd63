import {getCurrentLocale, translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {DocumentPage} from '@/shared/document/DocumentPage';

/** The terms of the points programme. */
export const PointTermAndCon = () => (
  <DocumentPage
    title={translate(LocaleKeys.containers.point.list.label.termcon)}
    path={`/mobile/views/point/term/${getCurrentLocale()}`}
  />
);
