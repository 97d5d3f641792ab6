import { cmnCN } from './lines/cmnCN.ts';
import { csCZ } from './lines/csCZ.ts';
import { daDK } from './lines/daDK.ts';
import { deDE } from './lines/deDE.ts';
import { elGR } from './lines/elGR.ts';
import { enUS } from './lines/enUS.ts';
import { esES } from './lines/esES.ts';
import { fiFI } from './lines/fiFI.ts';
import { frFR } from './lines/frFR.ts';
import { idID } from './lines/idID.ts';
import { itIT } from './lines/itIT.ts';
import { jaJP } from './lines/jaJP.ts';
import { koKR } from './lines/koKR.ts';
import { nbNO } from './lines/nbNO.ts';
import { nlNL } from './lines/nlNL.ts';
import { plPL } from './lines/plPL.ts';
import { ptBR } from './lines/ptBR.ts';
import { ptPT } from './lines/ptPT.ts';
import { roRO } from './lines/roRO.ts';
import { ruRU } from './lines/ruRU.ts';
import { svSE } from './lines/svSE.ts';
import { trTR } from './lines/trTR.ts';
import type { LanguageLines, LineGroup, PartnerLines } from './lines/types.ts';
import { ukUA } from './lines/ukUA.ts';

const languages: Record<string, LanguageLines> = {
  enUS,
  nlNL,
  frFR,
  deDE,
  elGR,
  itIT,
  ptPT,
  ptBR,
  esES,
  svSE,
  csCZ,
  daDK,
  fiFI,
  idID,
  jaJP,
  plPL,
  roRO,
  ruRU,
  trTR,
  cmnCN,
  ukUA,
  koKR,
  nbNO,
};

function withMeanings(language: LanguageLines): PartnerLines {
  const group = (name: LineGroup) =>
    language[name].map((text, place) => ({ text, en: enUS[name][place] ?? '' }));
  return {
    writing: language.writing,
    openings: group('openings'),
    answers: group('answers'),
    reactions: group('reactions'),
    closings: group('closings'),
    learnerReplies: group('learnerReplies'),
  };
}

/** What the conversation partner says, by the accent that is learnt ("deDE"). */
export const partnerLines: Readonly<Record<string, PartnerLines>> = Object.fromEntries(
  Object.entries(languages).map(([accent, language]) => [accent, withMeanings(language)]),
);
