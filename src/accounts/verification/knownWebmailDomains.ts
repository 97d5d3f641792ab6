/** Mail services whose own address leads to the inbox. */
export const knownWebmailDomains = new Set(
  `
  gmail.com googlemail.com
  outlook.com outlook.at outlook.be outlook.cl outlook.co.id outlook.co.th outlook.com.ar outlook.com.au outlook.com.br outlook.com.gr outlook.com.tr outlook.com.vn outlook.cz outlook.de outlook.dk outlook.es outlook.fr outlook.hu outlook.ie outlook.in outlook.it outlook.jp outlook.kr outlook.lv outlook.my outlook.ph outlook.pt outlook.sa outlook.sg outlook.sk
  hotmail.com hotmail.at hotmail.be hotmail.ca hotmail.ch hotmail.cl hotmail.co.il hotmail.co.jp hotmail.co.kr hotmail.co.th hotmail.co.uk hotmail.com.ar hotmail.com.au hotmail.com.br hotmail.com.hk hotmail.com.tr hotmail.com.vn hotmail.cz hotmail.de hotmail.dk hotmail.es hotmail.fi hotmail.fr hotmail.gr hotmail.hu hotmail.it hotmail.lt hotmail.lv hotmail.my hotmail.nl hotmail.no hotmail.ph hotmail.rs hotmail.se hotmail.sg hotmail.sk
  live.com live.at live.be live.ca live.ch live.cl live.cn live.co.uk live.co.za live.com.ar live.com.au live.com.mx live.com.my live.com.pt live.com.sg live.de live.dk live.fi live.fr live.hk live.ie live.in live.it live.jp live.nl live.no live.ru live.se msn.com passport.com windowslive.com
  yahoo.com yahoo.at yahoo.be yahoo.bg yahoo.ca yahoo.ch yahoo.cl yahoo.co.hu yahoo.co.id yahoo.co.il yahoo.co.in yahoo.co.jp yahoo.co.kr yahoo.co.nz yahoo.co.th yahoo.co.uk yahoo.co.za yahoo.com.ar yahoo.com.au yahoo.com.br yahoo.com.co yahoo.com.hk yahoo.com.mx yahoo.com.my yahoo.com.pe yahoo.com.ph yahoo.com.sg yahoo.com.tr yahoo.com.tw yahoo.com.ua yahoo.com.ve yahoo.com.vn yahoo.cz yahoo.de yahoo.dk yahoo.ee yahoo.es yahoo.fi yahoo.fr yahoo.gr yahoo.hr yahoo.hu yahoo.ie yahoo.in yahoo.it yahoo.lt yahoo.lv yahoo.nl yahoo.no yahoo.pl yahoo.pt yahoo.ro yahoo.rs yahoo.se yahoo.si yahoo.sk ymail.com rocketmail.com myyahoo.com
  aol.com aol.at aol.be aol.co.nz aol.co.uk aol.com.au aol.com.br aol.cz aol.de aol.dk aol.es aol.fi aol.fr aol.hk aol.in aol.it aol.jp aol.kr aol.nl aol.pl aol.ru aol.se aim.com
  icloud.com
  proton.me protonmail.com protonmail.ch tutanota.com tutanota.de tutamail.com tuta.com tuta.io mailfence.com posteo.de posteo.net mailbox.org startmail.com hushmail.com disroot.org riseup.net runbox.com fastmail.com fastmail.fm kolabnow.com countermail.com ctemplar.com
  gmx.com gmx.at gmx.ch gmx.de gmx.es gmx.eu gmx.fr gmx.info gmx.li gmx.net gmx.org gmx.us mail.com email.com
  web.de t-online.de freenet.de arcor.de vodafone.de 1und1.de online.de ionos.de ok.de lycos.de smart-mail.de
  bluewin.ch hispeed.ch sunrise.ch aon.at chello.at inode.at
  orange.fr wanadoo.fr free.fr laposte.net sfr.fr bbox.fr neuf.fr numericable.fr alice.fr club-internet.fr voila.fr caramail.com
  skynet.be telenet.be proximus.be voo.be
  ziggo.nl kpnmail.nl kpnplanet.nl hetnet.nl planet.nl xs4all.nl home.nl casema.nl upcmail.nl solcon.nl online.nl
  libero.it virgilio.it tiscali.it alice.it tim.it tin.it fastwebnet.it inwind.it iol.it email.it poste.it aruba.it teletu.it
  terra.es telefonica.net movistar.es ono.com
  sapo.pt iol.pt clix.pt netcabo.pt mail.telepac.pt
  uol.com.br bol.com.br terra.com.br ig.com.br globo.com globomail.com r7.com zipmail.com.br oi.com.br
  terra.cl fibertel.com.ar arnet.com.ar prodigy.net.mx
  btinternet.com bt.com sky.com talktalk.net virginmedia.com virgin.net ntlworld.com blueyonder.co.uk tiscali.co.uk o2.co.uk plusnet.com eircom.net
  comcast.net xfinity.com verizon.net att.net sbcglobal.net bellsouth.net cox.net charter.net spectrum.net earthlink.net juno.com netzero.net optimum.net optonline.net windstream.net frontier.com centurylink.net
  rogers.com shaw.ca sympatico.ca bell.net telus.net videotron.ca cogeco.ca
  bigpond.com optusnet.com.au iinet.net.au tpg.com.au xtra.co.nz
  wp.pl o2.pl onet.pl onet.eu op.pl interia.pl interia.eu gazeta.pl poczta.fm tlen.pl vp.pl poczta.onet.pl
  seznam.cz email.cz centrum.cz atlas.cz post.cz volny.cz tiscali.cz azet.sk zoznam.sk centrum.sk post.sk
  freemail.hu citromail.hu indamail.hu abv.bg mail.bg dir.bg
  inbox.lv inbox.lt mail.ee hot.ee one.lt siol.net
  telia.com spray.se bredband.net comhem.se tele2.se
  online.no broadpark.no
  jubii.dk ofir.dk stofanet.dk tdcadsl.dk
  luukku.com suomi24.fi elisanet.fi kolumbus.fi saunalahti.fi
  otenet.gr forthnet.gr in.gr
  mail.ru bk.ru inbox.ru list.ru internet.ru yandex.ru yandex.com ya.ru rambler.ru lenta.ru autorambler.ru
  ukr.net i.ua meta.ua bigmir.net online.ua
  mynet.com superonline.com ttmail.com
  qq.com foxmail.com 163.com 126.com yeah.net sina.com sina.cn sohu.com 139.com 189.cn aliyun.com tom.com 21cn.com
  naver.com daum.net hanmail.net kakao.com nate.com
  nifty.com docomo.ne.jp excite.co.jp goo.jp
  rediffmail.com indiatimes.com sify.com
  plasa.com telkom.net
  zoho.com zohomail.com zohomail.eu inbox.com hey.com pobox.com lycos.com excite.com usa.com
  `
    .trim()
    .split(/\s+/),
);
