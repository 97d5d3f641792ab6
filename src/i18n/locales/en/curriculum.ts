export default {
  packs: { A1: { 0: { title: 'Newbie 1' } } },
  skills: { '4832d490': { description: 'I can' }, '11469342': { description: 'I can' } },
  levels: { A1: { title: 'Newbie', description: 'x' } },
};
