namespace Vantoria.Game.Battle.Units.Enemies;

/// <summary>Drumskin: Takes damage only from the thrown unit's own hit, not from other skills in the meantime.</summary>
public class QorHitSkillOnlyEnemyBattleController : QorEnemyBattleController2
{
    /// <summary>Turn number that precedes all turns of a battle.</summary>
    const int NoTurn = 1000;

    const int OtherBurster = 259;

    const int DeafToCalledText = 4000352;

    /// <summary>Played when a hit doesn't count.</summary>
    public string MutekiDamageSkillName = "";

    /// <summary>Effects that it takes.</summary>
    public BuffType[] m_AllowBuffs = [];

    /// <summary>Each hit that counts takes one hit point.</summary>
    public bool isDamage1Mode;

    /// <summary>Turn in which a unit with multiple hits last hit this enemy.</summary>
    int lastTurn = NoTurn;

    public override bool DefiesSkillsOf(QorBattleController2? unit) => true;

    /// <summary>Whom a dress has called flies into it, as its line asks for, and still does nothing.</summary>
    protected override int VainText => IsAnybodyCalled ? DeafToCalledText : 0;

    static bool IsAnybodyCalled =>
        QorBattleManager.Instance.Alive()?.princessUnit.Alive() is { m_UsingPrincessOrder: not QorPrincessBattleController2.PrincessType.None };

    public override bool CheckAddBuff(BuffType bufftype)
    {
        if (Array.IndexOf(m_AllowBuffs, bufftype) >= 0)
            return true;
        NotifyBlock(NotifyBlockType.MutekiUnit, Transform.Position);
        return false;
    }

    public override void LateRecovery(string key)
    {
        base.LateRecovery(key);
        lastTurn = NoTurn;
    }

    protected override QorDamageData? WeighHit(ref float damage, ref float attributeDamage, ref int hpLeft, in QorAddDamageData hit)
    {
        if (!Counts(hit.TopAssailantBc.Alive()))
            return Refuse(MutekiDamageSkillName, hit, NotifyBlockType.MutekiUnit);
        if (isDamage1Mode)
            (damage, attributeDamage, hpLeft) = (1, 0, OneLess);
        return null;
    }

    bool Counts(QorBattleController2? assailant)
    {
        if (assailant.Alive() is not { nowMode: CharaMode.HitSkill } || IsAnybodyCalled)
            return false;
        // These burst again and again in one turn.
        if (assailant!.charaJob is not ((int)Job.Kusudama or (int)Job.Hanabidama or OtherBurster))
            return true;
        if (lastTurn == battleTurn)
            return false;
        lastTurn = battleTurn;
        return true;
    }
}
