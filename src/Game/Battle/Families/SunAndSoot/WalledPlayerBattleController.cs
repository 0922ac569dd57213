using System.Collections;

namespace Vantoria.Game.Battle.Families.SunAndSoot;

/// <summary>Stands behind a wall of a few pieces. It swallows every blow whole, and a heavy one costs a piece.</summary>
public abstract partial class WalledPlayerBattleController : QorEvolvedPlayerBattleController, QorIBuffCountUpdater, IRinged
{
    public QorEvaATFieldSystem ATFieldSys = new();

    /// <summary>The pieces that are left.</summary>
    public ThingRing wall = new();

    int IRinged.ThingsInRing => ATFieldSys.FieldCount;

    /// <summary>The heaviest blow that costs nothing; 0 for no wall.</summary>
    protected abstract float Bears { get; }

    /// <summary>All pieces are there again.</summary>
    public virtual void InitShield() => ATFieldSys.Init(this, 1);

    public override QorDamageData execDamage(float alldamage, float attributeDamage, bool damageBuffBreak, BuffType blockBuffType, bool allowReflect,
        QorBattleDamageGUI.AnimeType animeTypeDamageGUI, QorAddDamageData addDamageData, int modifiedHpPower)
    {
        if (!IsEnabledSweetsShield() && Bears > 0 && ATFieldSys.LimitDamage > 0 && ATFieldSys.GuardDamage(new()
            {
                assailantBC = addDamageData.TopAssailantBc,
                damageValue = mutekiFlag ? 0 : ATFieldSys.LimitDamage * alldamage / Bears,
                isPoison = addDamageData.IsAilment,
            }))
        {
            NotifyChangeBuff(true);
            return new(true, alldamage, attributeDamage, NotifyBlockType.Shield);
        }
        return base.execDamage(alldamage, attributeDamage, damageBuffBreak, blockBuffType, allowReflect, animeTypeDamageGUI,
            addDamageData, modifiedHpPower);
    }

    public override bool IsEnabledATField() => ATFieldSys.FieldCount > 0 || base.IsEnabledATField();

    public abstract void UpdateBuffCount(QorBattleHpGUI gui);

    public override IEnumerator NotifyBattleInitialize()
    {
        InitShield();
        return base.NotifyBattleInitialize();
    }

    public override void NotifyBattleRetry()
    {
        base.NotifyBattleRetry();
        InitShield();
    }
}
