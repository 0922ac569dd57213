using Vantoria.Content.Preview.Trials;
using Vantoria.Content.Road;
using Vantoria.Content.World;
using Vantoria.Content.World.Tables;
using Vantoria.Game.Battle.Results;
using Vantoria.Game.Battle.Results.Treasures;
using Vantoria.Game.Screens.Upgrade;
using State = Vantoria.Game.Battle.Manager.QorBattleManager.BattleState;

namespace Vantoria.Content.Preview.Promises;

/// <summary>
/// What an outfit does in a battle on a real server, from its plan to the coins and the experience that are booked. Foes fall at the first touch, so
/// that it is short.
/// </summary>
internal sealed class DressedBattle
{
    const int Stage = 103, Pools = 4, MostBattles = 8;

    /// <summary>Share of a unit's hit points that it strikes at a foe who throws the blow back.</summary>
    const float Blow = 0.25f;

    readonly Dictionary<string, Fighter> party = [];
    readonly List<float> foesHealth = [];
    readonly Dictionary<DropItemType, int> boxes = [];
    int wave = -1;

    public bool IsWon { get; private set; }

    /// <summary>The player's own strength, as his rooms show it before the battle.</summary>
    public PlayerStrength Own { get; } = PlayerStrength.Of(User.GetDeckInfo(0));

    /// <summary>By their names, the player and his helper included.</summary>
    public IReadOnlyDictionary<string, Fighter> Party => party;

    /// <summary>What is left of each foe's hit points when its wave begins.</summary>
    public IReadOnlyList<float> FoesHealth => foesHealth;

    /// <summary>In all battles together: they don't come to each.</summary>
    public int RareFoes { get; private set; }

    /// <summary>Taken coins, and what was booked for them beyond their price.</summary>
    public (int Count, long Bonus) Coins { get; private set; }

    /// <summary>By pool: the experience in the balls, what the player's things and jars have gained, and the factor that companions add.</summary>
    public (int Balls, int Learned, float OfMembers)[] Experience { get; } = new (int, int, float)[Pools];

    /// <param name="Attack">Without what somebody has only while nothing has hurt him.</param>
    /// <param name="Recoil">Share of its own blow that it takes when that is thrown back.</param>
    public readonly record struct Fighter(float Health, float Attack, int Criticals, int Dodges, float Recoil);

    /// <summary>Additional boxes of a kind that lie in the battle.</summary>
    public int BoxesOf(DropItemType kind) => boxes.GetValueOrDefault(kind);

    /// <param name="helper">His friend code; 0 for one without clothes.</param>
    /// <param name="isEnough">Some things are found by chance: the outfit fights again until it has met all that its words tell of.</param>
    public static DressedBattle Play(RoadGame game, int helper, Predicate<DressedBattle> isEnough)
    {
        var seen = new DressedBattle();
        for (var battle = 0; battle < MostBattles && (battle == 0 || seen.IsWon && !isEnough(seen)); battle++)
            seen.PlayOnce(game, helper, battle);
        return seen;
    }

    void PlayOnce(RoadGame game, int helper, int chance)
    {
        // A feat of the last battle may still be paid.
        game.Refresh();
        var (gold, before, drops, price) = (User.Gold, Learned(), (ResultDrops?)null, 0L);
        wave = -1;
        IsWon = RoadBattle.Play(game, Stage, 1, new(0, chance), won: Win, watch: Look,
            helper: helpers => helpers.Where(other => helper == 0 ? other.Int("princess_id") == 0 : other.Int("friend_cd") == helper)
                .MinBy(other => other.Int("friend_cd"))!).IsWon;
        if (!IsWon)
            return;
        var (record, learned) = (Run.BattleData, Learned());
        var coins = record.waveDatas!.Sum(wave => wave.totalCrownCount + wave.enemyPops.Sum(pop => pop.getinfo.Index().Count(drop =>
            drop.Item != 0 && KindOf(pop.dropinfo[drop.Index]) == DropItemType.Coin)));
        Coins = (Coins.Count + (int)coins, Coins.Bonus + User.Gold - gold - price);
        foreach (var (pool, balls) in new[] { drops!.weapon, drops.acce, drops.prince, drops.princeAcce }.Index())
        {
            var members = QorBattleResultSubParam.Rates((PrincessDressSubPowType)(pool + 1)).Members / 100f;
            if (Experience[pool].Balls == 0)
                Experience[pool] = (balls.Count * record.GetStageExpValue(), learned[pool] - before[pool], members);
        }

        void Win()
        {
            drops = new(isResult: true);
            price = Run.BattleData.waveDatas!.Sum(wave => wave.totalCoinWithoutBuff);
            boxes.Clear();
            CountBoxes();
        }
    }

    /// <summary>In each frame. A wave is measured when the first companion stands ready in it.</summary>
    void Look(QorBattleManager battle)
    {
        if (battle.battleState != State.Battle || battle.nowShotPlayer.Alive() is not { nowMode: CharaMode.Set } || battle.nowWaveIndex <= wave)
            return;
        wave = battle.nowWaveIndex;
        var foes = battle.enemyUnits.FindAll(foe => foe.Alive()?.IsDead() == false);
        foesHealth.AddRange(foes.Select(foe => foe.hpPower / foe.GetMaxHp()));
        if (wave == 0)
            foreach (var unit in battle.playerUnits.Cast<QorPlayerBattleController2>())
                party[unit.Name] = new(unit.GetMaxHp(), unit.GetAtkPower() / (unit.GetMaxpowerSystem()?.AttackRate ?? 1), unit.GetAtkCriticalPower(),
                    unit.GetDefBlockPower(), RecoilOf(unit, foes[0]));
        foreach (var foe in foes)
            foe.hpPower = 1;
    }

    static float RecoilOf(QorPlayerBattleController2 unit, QorBattleController2 foe)
    {
        // So much as is thrown back by the greatest, and at whoever does not wait for his throw any more.
        const int greatest = 1000;
        var (health, chance, mode, level, isSoft) = (unit.hpPower, unit.GetMaxHp() * Blow, unit.nowMode, foe.level, unit.isZeroDef);
        (unit.nowMode, foe.level, unit.isZeroDef) = (CharaMode.Standby, greatest, true);
        foe.hpPower = foe.GetMaxHp() + chance * 2;
        var full = foe.hpPower;
        foe.BeginToReflect();
        foe.AddDamage(new(unit, chance, AttributeType.None, PartsType.Body, foe.GetTargetPoint(), weak: false, weakRitu: 1, criticalData: null,
            Chance.Sure, reflectDamage: false, useBlock: false, invalidReflect: false, AttackFeature.None, nonStopRevival: false,
            nonStopRevivalLimitCount: 0));
        var recoil = (health - unit.hpPower) / (full - foe.hpPower);
        foe.DeleteSkillBuff([BuffType.DamageReflect], false);
        (unit.hpPower, unit.nowMode, foe.level, unit.isZeroDef) = (health, mode, level, isSoft);
        return recoil;
    }

    void CountBoxes()
    {
        foreach (var pop in Run.BattleData.waveDatas!.SelectMany(wave => wave.enemyPops).Where(pop => pop.enemyID > 0))
        {
            if (Array.Exists(Enemies.All, enemy => enemy.Id == pop.enemyID && enemy.Kind == FoeKind.Rare))
                RareFoes++;
            var usual = pop.hpDropCount + EnemyRows.LeftBy(Enemies.All.First(enemy => enemy.Id == pop.enemyID));
            foreach (var drop in pop.dropinfo.Skip(usual).Take(pop.hpDropCount + pop.deadDropCount - usual))
                boxes[KindOf(drop)] = BoxesOf(KindOf(drop)) + 1;
        }
    }

    static DropItemType KindOf(int drop)
    {
        QorDynamicStatusManager.DivideDropItemKindAndId(drop, out var kind, out _);
        return kind;
    }

    /// <summary>In the jars, and by what the player wears.</summary>
    static int[] Learned()
    {
        var deck = User.GetDeckInfo(0);
        int[] worn = [deck.WeaponID, deck.AccesID, deck.DressID, deck.PrincessAccesID[0]];
        return [.. worn.Select((thing, pool) => User.PoolEXP[pool] + (User.GetItemInfo(thing)?.itemExp ?? 0))];
    }
}
