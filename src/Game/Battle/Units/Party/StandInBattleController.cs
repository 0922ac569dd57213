namespace Vantoria.Game.Battle.Units.Party;

/// <summary>A summon that takes hits for its owner. Its size follows its hit points.</summary>
public abstract partial class StandInBattleController : QorSummonBattleController2
{
    static readonly UnitFeature[] sides = [UnitFeature.Player, UnitFeature.Friend, UnitFeature.Npc, UnitFeature.Enemy];

    /// <summary>Values for the player and friends, and for members of the party.</summary>
    public OverwriteSetting m_PlayerOverwriteSetting = new(), m_NPCOverwriteSetting = new();

    /// <summary>The only effects that find hold on it.</summary>
    public BuffType[] m_AllowBuffs = [];

    /// <summary>Scale without hit points and with all of them, and its largest change per second.</summary>
    public float m_MinHpScale, m_MaxHpScale = 1, m_ScalingSpeed;

    /// <summary>Priority among stand-ins that have been there equally long; the higher one takes a hit.</summary>
    public int m_SubstituteDamagePriority;

    public string m_SubstituteDamageSkillName = "";

    float scale;

    /// <summary>The blow that it is taking was not meant for it.</summary>
    protected bool IsStandingIn { get; private set; }

    float ScaleOfHp => Maths.Lerp(m_MinHpScale, m_MaxHpScale, GetHpPercent());

    /// <summary>A blow that was meant for its owner.</summary>
    public QorDamageData SubstituteDamage(in QorAddDamageData hit)
    {
        var place = Transform.Position;
        IsStandingIn = true;
        var result = hit.PercentType == PercentDamageType.NotPercent
            ? AddDamage(new(hit.TopAssailantBc, hit.Atk, hit.AtkAttribute, PartsType.Body, place, false, 1, hit.CriticalData,
                hit.AtkHitRitu, hit.ReflectDamage,
                hit.UseBlock, hit.InvalidReflect, hit.AttackFeature, hit.NonStopRevival, hit.NonStopRevivalLimitCount, hit.BuffMetaData))
            : AddPercentDamage(new(hit.TopAssailantBc, hit.Atk, hit.PercentType, hit.BlockBuffs, hit.AtkAttribute, PartsType.Body, place,
                false, 1, hit.CriticalData,
                hit.AtkHitRitu, hit.UseBlock, hit.AttackFeature, hit.AllowReflect, hit.NonStopRevival,
                hit.NonStopRevivalLimitCount, hit.BuffMetaData));
        IsStandingIn = false;
        goSkill(m_SubstituteDamageSkillName, false, false);
        return result;
    }

    public override bool CheckAddBuff(BuffType bufftype) => m_AllowBuffs.Contains(bufftype) && base.CheckAddBuff(bufftype);

    public override void HpRecovery(int useid, float recoveryRitu, Vector3 hitpos, QorCriticalData? criticalData) { }

    public override void HpRecoveryValue(int useid, float recoveryValue, Vector3 hitpos, QorCriticalData? criticalData) { }

    public override void Recovery(string key)
    {
        base.Recovery(key);
        TakeSide(isNew: false);
        scale = ScaleOfHp;
    }

    /// <summary>Registers the stand-in with its owner.</summary>
    protected abstract void Join(QorBattleController2? owner);

    protected override void StartStep()
    {
        if (!isRecovery)
        {
            StandOnGround();
            TakeSide(isNew: true);
        }
        base.StartStep();
        if (GetParentBattleController() is { } owner && !owner.IsRunning())
            RunDestroy();
    }

    protected override void FrameStep()
    {
        base.FrameStep();
        if (!IsRunning())
            return;
        var step = m_ScalingSpeed * Time.Frame;
        scale = Math.Clamp(ScaleOfHp, scale - step, scale + step);
        Transform.LocalScale = new(scale * (GetSkillManager()?.skillScaleSize ?? 1));
    }

    /// <summary>Its owner may have called it in the air, in front of a slope or amid others: it would hang there, or be hidden.</summary>
    void StandOnGround()
    {
        const float middle = 0.7f, highest = 3, way = 3, steepest = 0.5f, deepest = 100, step = 0.3f;
        const int farthest = 6;
        if (QorBattleManager.Instance.Alive() is not { } battle)
            return;
        var (start, first) = (Transform.Position, default(Vector3?));
        for (var i = 0; i <= 2 * farthest; i++)
        {
            // To either side by turns.
            Transform.Position = start + new Vector3(0, 0, (i + 1) / 2 * (i % 2 == 0 ? step : -step));
            if (!battle.CalcLandingPosition(1, 1, Transform, middle, new(0, highest, 0), -way, way, false, deepest, out var place, false, false, steepest, true))
                continue;
            place.Y -= middle;
            first ??= place;
            if (!IsFree(battle.Field, place))
                continue;
            Transform.Position = place;
            return;
        }
        Transform.Position = first ?? start;
    }

    bool IsFree(BattleField field, Vector3 place)
    {
        return !IsAmid(field.Party) && !IsAmid(field.Enemies) && !IsAmid(field.Summons);

        bool IsAmid(List<QorBattleController2> units)
        {
            const float least = 0.7f, above = 1;
            foreach (var unit in units)
            {
                // Its owner leaves.
                if (unit.Alive() is { } other && other != this && other.IsRunning() && other != GetParentBattleController()
                    && (other.Transform.Position - place) is var way && MathF.Abs(way.Y) < above
                    && MathF.Abs(way.Z) < MathF.Max(least, other.GetTargetRadius()))
                {
                    return true;
                }
            }
            return false;
        }
    }

    /// <summary>Copies the side of its owner, and the settings for that side.</summary>
    void TakeSide(bool isNew)
    {
        var owner = GetParentBattleController();
        foreach (var side in sides)
        {
            if (owner != null && owner.CheckFeature(side))
                AddFeature(side);
            else
                DeleteFeature(side);
        }
        (owner != null && owner.GetPlayerType(true) > 0 ? m_PlayerOverwriteSetting : m_NPCOverwriteSetting).Overwrite(this, owner, isNew);
        Join(owner);
    }

    /// <summary>Values for one kind of owner.</summary>
    public class OverwriteSetting
    {
        /// <summary>Turns until it goes; 0 for never.</summary>
        public int m_DestroyTurnCount;

        /// <summary>Shares of its owner's.</summary>
        public float m_HpRate, m_AtkRate;

        /// <param name="isNew">Otherwise it has its strength from an interrupted battle.</param>
        public void Overwrite(QorSummonBattleController2 unit, QorBattleController2? owner, bool isNew)
        {
            unit.destroyTurnCount = m_DestroyTurnCount;
            unit.hpMaxPower = Math.Max((owner.Alive()?.GetMaxHp() ?? 1) * m_HpRate, 1);
            if (!isNew)
                return;
            unit.atkPower *= m_AtkRate;
            unit.hpPower = unit.GetMaxHp();
        }
    }
}
