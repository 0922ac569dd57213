namespace Vantoria.Game.Battle.Units.Enemies;

/// <summary>Thimbleguard: Light throws only ring on its thimble. Each heavy one leaves a dent, and below a dented thimble there is less room.</summary>
public class ThimbleguardEnemyBattleController : QorEnemyBattleController2
{
    public int mostDents = 3;

    /// <summary>Shares of a blow that it feels: of a light one, and of a heavy one more for each dent.</summary>
    public float feelsLight = .25f, eachDent = .15f;

    public string dentsSkillName = "", ringsSkillName = "";

    /// <summary>Gets lower with each dent.</summary>
    public Transform? thimble;

    [Lasts("thimble_dents")]
    internal int dents;

    public override void ResetData()
    {
        base.ResetData();
        dents = 0;
        ShowDents();
    }

    protected override QorDamageData? WeighHit(ref float damage, ref float attributeDamage, ref int hpLeft, in QorAddDamageData hit)
    {
        if (damage <= 0 || hit.IsAilment)
            return null;
        var isHeavy = HeavyBlows.IsHeavy(hit.TopAssailantBc);
        if (!IsNip(hit.TopAssailantBc) && IsFirstBlow())
        {
            if (isHeavy)
                dents = Math.Min(dents + 1, mostDents);
            else
                QorBattleManager.Instance.Hints.TellAgain(hintText);
            ShowDents();
            GoDirectSkill(isHeavy ? dentsSkillName : ringsSkillName, false, false);
        }
        var felt = isHeavy ? 1 + eachDent * (dents - 1) : feelsLight;
        Feel(felt, ref damage, ref attributeDamage);
        return null;
    }

    public override void Recovery(string key)
    {
        base.Recovery(key);
        ShowDents();
    }

    void ShowDents() => thimble.Alive()?.LocalScale = new(1 + .06f * dents, 1 - .17f * dents, 1 + .06f * dents);
}
