using EffectTypes = Vantoria.Game.Data.BattleRecord.QorDeckEffectData.EffectTypes;

namespace Vantoria.Game.Battle.Manager;

/// <summary>What members of the party, and copies of them, give to all.</summary>
internal sealed class PartyEffects(BattleField field, BattleRules rules)
{
    const int RedRidingHood = 950, DaughtersAndPetits = 800002028, MostCopies = 11;

    /// <summary>By job id: levels of a member above its weapon's level.</summary>
    readonly Dictionary<int, int> copies = [];

    public List<QorDeckEffectData> All { get; } = [];

    public int CopiesOf(int job) => copies.GetValueOrDefault(job);

    public void CountCopies() => CountCopies(User.CharaInfo?.partyNpcIds ?? []);

    public void CountCopies(int[] jobs)
    {
        copies.Clear();
        foreach (var job in jobs)
        {
            if (job > 0)
                copies[job] = Math.Min(User.GetPlus(job), MostCopies);
        }
    }

    /// <summary>Asks who is in the battle now.</summary>
    public void Collect()
    {
        All.Clear();
        if (User?.CharaInfo is not { } hero || Tables == null || Run == null)
            return;
        Add(hero.charaJob, hero.charaName, isPlayer: true, isFriend: false);
        AddOfRedRidingHood();
        foreach (var job in rules.GivenParty.AdjustNpcJobIds(hero.partyNpcIds) ?? [])
            Add(job, "", isPlayer: false, isFriend: false);
        if (Run.BattleData?.friendInfo is { } helper)
            Add(helper.charaJob, helper.charaName, isPlayer: false, isFriend: true);

        void Add(int job, string? name, bool isPlayer, bool isFriend) =>
            All.AddRange(Tables.GetDeckEffectData(All.Count, job, name ?? "", isPlayer, isFriend));
    }

    /// <summary>Adds the Red Riding Hood effect, which strengthens only a party of daughters and little ones.</summary>
    void AddOfRedRidingHood()
    {
        QorDouwaRedRidingHoodPlayerBattleController? hood = null;
        var isHelperToo = false;
        foreach (var unit in field.Party)
        {
            if (unit.Alive() is not { } member)
                continue;
            if (member.IsNpc())
            {
                if (Tables.GetIntArrayFromTextStartupData(DaughtersAndPetits, '$')?.Contains(member.charaJob) != true)
                    return;
            }
            else if (member.charaJob == RedRidingHood)
            {
                if (member.IsFriend())
                    isHelperToo = true;
                else if (member is QorDouwaRedRidingHoodPlayerBattleController own)
                    hood = own;
            }
        }
        if (hood.Alive() is { } found)
            All.AddRange(found.GetDeckEffectData(All.Count, isHelperToo));
    }

    public void GiveHitPoints()
    {
        var rate = RateOf(EffectTypes.HP, UnitType.Player);
        foreach (var unit in field.Party)
        {
            if (unit != null)
                unit.SetDeckEffect(rate);
        }
    }

    public bool Has(EffectTypes type) => All.Exists(effect => effect.EffectType == type);

    /// <summary>The product of all members' effects of a type; 1 for units that the party does not command.</summary>
    public float RateOf(EffectTypes type, UnitType unit)
    {
        float rate = 1;
        if (unit == UnitType.Player)
        {
            foreach (var effect in All)
            {
                if (effect.EffectType == type)
                    rate *= effect.EffectRate;
            }
        }
        return rate;
    }

    /// <summary>The highest rate of an effect type. A reduction doesn't apply to the member that brings it, but two of a kind cover each other.</summary>
    public float HighestRateOf(EffectTypes type, QorBattleController2? unit)
    {
        var isReduction = type == EffectTypes.PowerfulEnemyDamageReduction;
        float highest = 0;
        if (unit != null && unit.myUnitType == UnitType.Player)
        {
            var isOwn = isReduction;
            foreach (var effect in All)
            {
                if (effect.EffectType != type)
                    continue;
                if (isOwn && effect.JobId == unit.charaJob)
                    isOwn = false;
                else
                    highest = Math.Max(highest, effect.EffectRate);
            }
        }
        return highest > 0 ? highest : isReduction ? 0 : 1;
    }

    public QorDeckEffectData? ReductionOf(int job) =>
        All.Find(effect => effect.JobId == job && effect.EffectType == EffectTypes.PowerfulEnemyDamageReduction);
}
