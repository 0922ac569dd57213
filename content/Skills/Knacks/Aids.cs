using Vantoria.Content.World;
using static Vantoria.Game.Battle.Skills.Status.QorAddDropItemElementSystem;

namespace Vantoria.Content.Skills.Knacks;

/// <summary>What a skill does for its owner or for friends, at the moment in which its pattern takes effect.</summary>
internal static class Aids
{
    /// <summary>A shield takes one blow. More than so many would make a companion one that nobody can hurt.</summary>
    const int MostShields = 3;

    public static readonly Knack RaisesShield = Self<QorSkillLimitRepeatBuffElement>(("A piece stays and takes the next blow.", "一枚残って次の一撃を受ける。"), shield =>
    {
        (shield.buffType, shield.buffPower, shield.noCritical) = (BuffType.BehemothShield, 1, true);
        shield.defaultlimitbufftype = [new() { bufftype = BuffType.BehemothShield, maxrepeat = MostShields }];
    });

    public static readonly Knack CantBeStopped = Self<QorSkillMutekiElement>(("Nothing can harm him meanwhile.", "そのあいだ何も通じない。"), safe =>
        (safe.runTime, safe.keepTime, safe.isMuteki) = (0, 1.3f, true));

    /// <summary>Who gives more than he has pays for it, but never with all.</summary>
    public static readonly Knack BurnsHimself = Self<QorSkillOverloadElement>(("Burns his own fingers a little.", "自分の指も少しこげる。"), heat =>
        (heat.percentType, heat.percentDamage) = (PercentDamageType.NowHP, 4));

    public static readonly Knack DropsCoins = Self<QorSkillAddDropItemElement>(("Coins fall out.", "コインがこぼれ出る。"), coins => (coins.theatCheckType,
        coins.addDropItemLists) = (QorSkillAddDropItemElement.TheatCheckType.None, [new() { addItemType = AddItemType.Coin, addNum = 3, addCoinValue = 5 }]));

    public static readonly Knack LeavesPie = Self<QorSkillItemSpawnElement>(("Leaves a warm one for the next friend.", "次の仲間に温かいのをひとつ残す。"), pie =>
        (pie.putItemType, pie.spawnAnimation) = (StageItem.SweetsItem, QorSkillItemSpawnElement.SpawnAnimation.ScaleIn));

    public static readonly Knack Shakes = Self<QorSkillDeleteBuffElement>(("Shakes off whatever clings to him.", "まとわりつくものを振り払う。"), off =>
        off.DeleteBuffs = [BuffType.Stun, BuffType.Poison, BuffType.Darkness, BuffType.AttackDown, BuffType.DefenceDown]);

    public static readonly Knack LooksAfter = Self<QorSkillBuffSearchAndRemoveElement>(("Frees the nearest friend of poison and darkness.", "いちばん近い仲間の毒と暗闇を治す。"), care =>
        (care.searchPlayer, care.areaRadius, care.targetBuffTypes) = (true, 20, [BuffType.Poison, BuffType.DeadlyPoison, BuffType.Darkness]));

    public static readonly Knack CuresOne = Friend<QorSkillRecoveryBuffElement>(("A herb against whatever ails them.", "何にでも効く薬草入り。"), herb =>
        herb.m_RecoveryType = QorSkillRecoveryBuffElement.RecoveryType.RandomOne);

    public static readonly Knack CuresAll = Friend<QorSkillBuffRemoveElement>(("Under it nothing bad sticks.", "その下では悪いものが落ちる。"), all =>
        all.removeType = QorSkillBuffRemoveElement.RemoveType.AllBadStatus);

    public static readonly Knack SometimesGrows = Friend<QorSkillStageItemProbabilityElement2>(("Some friends grow from it.", "大きくなる仲間もいる。"), jam =>
        (jam.itemType, jam.probability, jam.audioName) = (StageItem.SweetsItem, 1500, "P_SE_Buff"));

    public static readonly Knack WakesThem = Friend<QorSkillRecoveryElement3>(("Also wakes who has fallen.", "倒れた仲間も目をさます。"), wake =>
        (wake.recoveryRitu, wake.m_TargetMode, wake.m_ResurrectionMode) = (.2f, QorSkillRecoveryElement3.TargetMode.DeadOnly, QorSkillRecoveryElement3.ResurrectionMode.Resurrection));

    static Knack Self<T>(Words note, Action<T> set) where T : QorSkillBaseElement2 => new(note)
    {
        Adds = (skill, unit) => skill.At<T>(CompanionMove.BlowOf(unit.Pattern), set),
    };

    /// <summary>For skills that reach friends.</summary>
    static Knack Friend<T>(Words note, Action<T> set) where T : QorSkillBaseElement2 => new(note) { Leaves = help => help.At<T>(.05f, set) };
}
