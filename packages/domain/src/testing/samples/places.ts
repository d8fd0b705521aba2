/** The English and the Hindi name, then the uid where the forms test it. */
type Name = `${string}|${string}`;
/**
 * Levels and places alternate on the way down: a level leads to its places by name, and each place
 * to the levels below it. An empty tree ends a branch.
 */
type Tree = { [Level in string]?: Record<Name, Tree> };

/**
 * The names become keys, so a name given twice under one parent would make one village.
 */
const villages = (...names: Name[]): Tree => ({ village: Object.fromEntries(names.map((name) => [name, {}])) });
/**
 * One object serves every town that has wards. `grow` only reads it and makes new places at each
 * visit, so the wards of two towns differ in their ids and in the links to their parents.
 */
const wards: Tree = {
  ward: { 'Upper Bazaar|ऊपरी बाज़ार': {}, 'Station Road|स्टेशन मार्ग': {}, 'Riverside|नदी किनारा': {} },
};
const circles = (...names: Name[]): Tree => ({ patwariCircle: Object.fromEntries(names.map((name) => [name, {}])) });

/** A district that is named like all that is in it. */
const around = (town: Name): Tree => ({
  tehsil: { [town]: {} },
  block: { [town]: { gramPanchayat: { [town]: villages(town) } } },
  nagarNigam: { [town]: wards },
  nagarPalika: { [town]: wards },
  nagarPanchayat: { [town]: wards },
  cantonmentBoard: { [town]: {} },
  policeStation: { [town]: {} },
});

const court = (place: string, hindi: string): Tree => ({
  eCourtComplex: {
    [`District Court Complex, ${place}|ज़िला न्यायालय परिसर, ${hindi}`]: {
      eCourtEstablishment: {
        [`District and Sessions Court, ${place}|ज़िला एवं सत्र न्यायालय, ${hindi}`]: {
          eCourt: { 'District Judge|ज़िला न्यायाधीश': {}, 'First Additional District Judge|प्रथम अपर ज़िला न्यायाधीश': {} },
        },
        [`Family Court, ${place}|परिवार न्यायालय, ${hindi}`]: {
          eCourt: { 'Principal Judge, Family Court|प्रधान न्यायाधीश, परिवार न्यायालय': {} },
        },
      },
    },
  },
});

/**
 * The order counts, as the numbers in ids and generated uids follow it: Veldoria gets 1000 and its
 * first district, Devantal, 1001. A place put in between shifts all that come after it.
 */
const TREE: Tree = {
  state: {
    'Veldoria|वेल्डोरिया|ST34': {
      district: {
        'Devantal|देवंताल': {
          tehsil: {
            'Devantal Sadar|देवंताल सदर': circles('Khairana|खैराना', 'Bhatoli|भटोली'),
            'Simalkot|सिमलकोट': circles('Ranikhal|रानीखाल', 'Jaurasi|जौरासी'),
          },
          block: {
            'Bhainsora|भैंसोड़ा': {
              gramPanchayat: {
                'Pipaltola|पीपलटोला': villages('Pipaltola Malla|पीपलटोला मल्ला', 'Pipaltola Talla|पीपलटोला तल्ला'),
                'Kandagaon|कांडागांव': villages('Kandagaon|कांडागांव', 'Syalikhet|स्यालीखेत'),
              },
            },
            'Naulidhar|नौलीधार': { gramPanchayat: { 'Buranskhand|बुरांसखंड': villages('Buranskhand|बुरांसखंड') } },
          },
          nagarNigam: { 'Devantal|देवंताल': wards },
          nagarPalika: { 'Simalkot|सिमलकोट': wards },
          nagarPanchayat: { 'Chaukhandi|चौखंडी': wards },
          cantonmentBoard: { 'Devantal Cantonment|देवंताल छावनी': {} },
          policeStation: { 'Devantal Kotwali|देवंताल कोतवाली': {}, 'Simalkot|सिमलकोट': {} },
        },
        'Ratanpani|रतनपानी': {
          tehsil: {
            'Ratanpani|रतनपानी': circles('Gularbagh|गूलरबाग'),
            'Mohanghati|मोहनघाटी': circles('Belgaon|बेलगांव'),
          },
          block: {
            'Mohanghati|मोहनघाटी': { gramPanchayat: { 'Amrai|अमराई': villages('Amrai|अमराई', 'Dhanpur|धनपुर') } },
          },
          nagarNigam: { 'Ratanpani|रतनपानी': wards },
          nagarPalika: { 'Mohanghati|मोहनघाटी': wards },
          nagarPanchayat: { 'Lalkothi|लालकोठी': wards },
          cantonmentBoard: { 'Garhichhaon|गढ़ीछाओं': {} },
          policeStation: { 'Ratanpani|रतनपानी': {}, 'Mohanghati|मोहनघाटी': {} },
        },
      },
      highCourt: { 'High Court of Veldoria|वेल्डोरिया उच्च न्यायालय': {} },
      eCourtDistrict: {
        'Devantal|देवंताल': court('Devantal', 'देवंताल'),
        'Ratanpani|रतनपानी': court('Ratanpani', 'रतनपानी'),
      },
    },
    'Kaldesh|कालदेश|ST08': {
      district: {
        'Surajgarh|सूरजगढ़': around('Surajgarh|सूरजगढ़'),
        'Chambalpur|चंबलपुर': around('Chambalpur|चंबलपुर'),
      },
      highCourt: { 'High Court of Kaldesh|कालदेश उच्च न्यायालय': {} },
      eCourtDistrict: { 'Surajgarh|सूरजगढ़': court('Surajgarh', 'सूरजगढ़') },
    },
  },
  area: {
    'Rural|ग्रामीण|AR01': {},
    'Urban|शहरी|AR02': {
      urbanLocalBodyType: {
        'Nagar Panchayat|नगर पंचायत|UID01': {},
        'Nagar Palika|नगर पालिका|UID02': {},
        'Nagar Nigam|नगर निगम|UID03': {},
      },
    },
    'Cantonment|छावनी|AR03': {},
  },
  nationality: {
    'Indian|भारतीय|97': {},
    'Bhutanese|भूटानी|25': {},
    'British|ब्रिटिश|226': {},
    'Nepalese|नेपाली|149': {},
    'Sri Lankan|श्रीलंकाई|201': {},
  },
};

/** Also has the keys of its ancestors: `district`, `districtId`, `districtUid` and so on, as the routes ask for them. */
export type Place = Record<
  | 'id'
  | 'uid'
  | 'lgdCode'
  | 'code'
  | 'nameEnglish'
  | 'nameHindi'
  | 'stateId'
  | 'districtId'
  | 'eCourtDistrictId'
  | 'eCourtComplexId'
  | 'eCourtEstablishmentId',
  string
>;

type Links = Record<string, string>;

/**
 * The bare key holds the id too. For Veldoria this gives `state` and `stateId` as place-1000,
 * `stateUid` and `stateCode` as ST34, and `stateLgdCode` as 7000.
 */
const linksTo = (level: string, { id, uid, lgdCode, code }: Place): Links => ({
  [level]: id,
  [`${level}Id`]: id,
  [`${level}Uid`]: uid,
  [`${level}LgdCode`]: lgdCode,
  [`${level}Code`]: code,
});

/**
 * These uids must stay the same as those under `urbanLocalBodyType` in the tree. Other levels find
 * nothing here.
 */
const TYPE_OF_BODY: Links = { nagarPanchayat: 'UID01', nagarPalika: 'UID02', nagarNigam: 'UID03' };

const all: { level: string; place: Place }[] = [];

/**
 * Walks the tree depth first. `above` carries the links of all ancestors and is copied for each
 * branch, so siblings never see each other's links.
 */
function grow(tree: Tree, above: Links) {
  for (const [level, branches = {}] of Object.entries(tree)) {
    for (const [names, branch] of Object.entries(branches)) {
      // Read before the push below, so that it counts the places already made, over all levels
      // together.
      const number = 1000 + all.length;
      // The default applies only where the name has no third part: Devantal as a district gets
      // DI1001, while Indian keeps 97. Levels that begin alike share their letters, and the number
      // tells them apart.
      const [nameEnglish, nameHindi, uid = `${level.slice(0, 2).toUpperCase()}${number}`] = names.split('|');
      const own = { id: `place-${number}`, uid, lgdCode: String(number * 7), code: uid, nameEnglish, nameHindi };
      // Only real ancestors leave keys: a tehsil has `stateId` and `districtId`, but no
      // `eCourtDistrictId`.
      const place = { ...above, ...own } as Place;
      all.push({ level, place });
      const type = TYPE_OF_BODY[level];
      // Changes the place that is already in the list. The wards below do not inherit this key, as
      // `linksTo` does not pass it on.
      if (type) Object.assign(place, { urbanLocalBodyTypeUid: type });
      grow(branch, { ...above, ...linksTo(level, place) });
    }
  }
}
// Runs once on import, so the list is full before anyone can call `placesOf`. A second run would
// add every place again under new numbers.
grow(TREE, {});

/**
 * Gives the places of a level under all parents together, in tree order, and an empty list for an
 * unknown level. The places themselves are shared, not copied.
 */
export const placesOf = (level: string) => all.filter((each) => each.level === level).map(({ place }) => place);
