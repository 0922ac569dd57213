namespace Vantoria.Game.Battle.Units.Enemies;

/// <summary>
/// Nutling, Rootling and Potling: Has a shell as strong as itself: until that is cracked nothing else is hurt, and nothing bad sticks to it.
/// </summary>
public class QorClashEnemyBattleController : QorEnemyBattleController2, QorIBuffCountUpdater
{
    /// <summary>Seconds for which its bar is seen after a hit.</summary>
    const float BarTime = 3;

    /// <summary>Cut of each hit's damage, of 10000.</summary>
    public int ClashDamageCut = 2500;

    /// <summary>Skills for each hit on the shell, for one that it does not soften, and for the moment when it cracks.</summary>
    public string MutekiDamageSkillName = "", ThroughSkillName = "", GaugeBreakSkillName = "";

    /// <summary>What comes off when it cracks; null where all of it holds on.</summary>
    public Transform? shell;

    [Lasts("clashEnemyHp")]
    internal float ClashGaugeNowHp;

    float ClashGaugeHp;

    /// <summary>The shell has been hit.</summary>
    [Lasts("clashEnemyisDamage")]
    bool isDamageFlg;

    bool IsCracked => ClashGaugeNowHp <= 0;

    public override void SetStatus(int setLevel, float setHp, float setAtk, float setDef, float partsHp1, float partsHp2,
        float partsHp3, int reflectValue)
    {
        base.SetStatus(setLevel, setHp, setAtk, setDef, partsHp1, partsHp2, partsHp3, reflectValue);
        ClashGaugeHp = ClashGaugeNowHp = GetMaxHp();
        shell.Alive()?.LocalScale = Vector3.One;
        InitShieldBuff();
    }

    public override bool CheckAddBuff(BuffType bufftype) => base.CheckAddBuff(bufftype) && (IsCracked || !QorBuff2.IsBadBuff(bufftype));

    protected override QorDamageData? WeighHit(ref float damage, ref float attributeDamage, ref int hpLeft, in QorAddDamageData hit)
    {
        if (IsCracked)
            return null;
        isDamageFlg = true;
        QorBattleManager.Instance.Alive()?.battleHpManagerGUI.Alive()?.ShowId(GetID(), BarTime);
        var goesThrough = hit.AttackFeature == AttackFeature.InvalidClashGauge;
        ClashGaugeNowHp = hit.PercentType == PercentDamageType.HP1 ? 1
            : goesThrough ? ClashGaugeNowHp - damage
            : ClashGaugeNowHp - Math.Max(damage * (1 - ClashDamageCut / (float)Chance.Sure), 1);
        if (IsCracked)
        {
            ClashGaugeNowHp = 0;
            Open();
            GoDirectSkill(GaugeBreakSkillName, false, false);
        }
        return Refuse(goesThrough && ThroughSkillName != "" ? ThroughSkillName : MutekiDamageSkillName, hit, NotifyBlockType.BattleController,
            isInVain: false);
    }

    public void UpdateBuffCount(QorBattleHpGUI gui)
    {
        if (gui.hpAnimation.Alive() is not { } bar)
            return;
        var percent = (int)GetClashHpPercent();
        bar.ShowClashCountIcon(percent > 0);
        bar.SetClashCount(percent);
    }

    /// <summary>100 only for a shell without a scratch, and 0 only for none.</summary>
    public float GetClashHpPercent() =>
        ClashGaugeHp <= 0 || IsCracked ? 0 : !isDamageFlg ? 100 : Math.Clamp(ClashGaugeNowHp / ClashGaugeHp * 100, 1, 99);

    public override void Recovery(string key)
    {
        base.Recovery(key);
        if (IsCracked)
            Open();
        else
            InitShieldBuff();
    }

    void Open()
    {
        DeleteShieldBuff();
        if (shell.Alive() is { } piece)
            QorAvatarBody.TakeOff(piece);
        // Its line tells how to get there.
        hintText = 0;
    }

    void InitShieldBuff()
    {
        if (GetBuff(BuffType.InvalidInstantDeath) == null)
        {
            SetSkillBuff(BuffType.InvalidInstantDeath, QorBuff2.RestTurnTypes.Default, 1, 1, 1, "", "", "", "", "", "", 0, AttributeType.None,
                NewAttributeType.None);
        }
        AddFeature(UnitFeature.InvalidInstantDeath);
    }

    void DeleteShieldBuff()
    {
        DeleteSkillBuff(BuffType.InvalidInstantDeath, false);
        DeleteFeature(UnitFeature.InvalidInstantDeath);
    }
}
