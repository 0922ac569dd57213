/*
 * Chains follow-up skills onto an attack made with the special weapon. The tap or normal skill
 * begins in the base class, then one routine waits it out, subscribes to the revive events of
 * running enemies and records who rises. A hit on a recorded enemy sets doExtraSkill, which earns
 * the next strike; after at most three strikes a closing skill matched to their number is played.
 * The attack's end unsubscribes and clears the shared state.
 */
using System.Collections;

namespace Vantoria.Game.Battle.Families.AllNightInn;

/// <summary>Griddle: With the pan that is made for her, enemies that revive are struck once more, and after a second revival a last time.</summary>
public partial class QorRemPlayerBattleController : QorReZeroPlayerBattleContoroller
{
    /// <summary>Node of her body that is shown while she holds the pan made for her.</summary>
    public const string Embers = "Embers";

    /// <summary>By skill level.</summary>
    public string[] extra1SkillNames = new string[5], extra2SkillNames = new string[5], extra1LeftSkillNames = new string[5],
        extra2LeftSkillNames = new string[5];

    /// <summary>Last skill of an attack with one, two and three strikes.</summary>
    public string[] attackEndSkill = new string[3];

    /// <summary>Seconds from her first blow until she checks which enemies have revived.</summary>
    public float watchStartTime = 2.3f;

    internal AttackState attackState;

    /// <summary>A revived enemy was hit again.</summary>
    bool doExtraSkill;

    readonly List<QorReviveController> watched = [];
    readonly List<int> risen = [];

    public enum AttackState
    {
        None = 0,
        First = 1,
        Extra = 2,
        Finale = 3,
        Ending = 4,
    }

    public override void GoTapSkill(int index)
    {
        if (!IsRunning())
            return;
        base.GoTapSkill(index);
        StartSkillAttack();
    }

    public override void GoNormalSkill(int index, bool isMain)
    {
        base.GoNormalSkill(index, isMain);
        StartSkillAttack();
    }

    public override void NotifyHitDamage(int targetID, float alldamage, float turedamage, bool weak)
    {
        base.NotifyHitDamage(targetID, alldamage, turedamage, weak);
        // The flag sticks until the next skill is served, so one hit on a risen enemy is enough
        // and later hits on others don't undo it.
        doExtraSkill |= risen.Contains(targetID);
    }

    /// <summary>She wins with a clean apron.</summary>
    public override void battleChangeMode(CharaMode oldmode)
    {
        base.battleChangeMode(oldmode);
        GetAvatar()?.GetNode(Embers)?.Object.SetActive(nowMode != CharaMode.Win && IsEquippingSpecialWeapon());
    }

    protected override void CreationStep()
    {
        base.CreationStep();
        Attack.Ended += () =>
        {
            (attackState, waitForSkillFinish) = (AttackState.None, false);
            LookAway();
        };
    }

    protected override void getAssetBundleNames(List<string> abnames)
    {
        base.getAssetBundleNames(abnames);
        AddSkillNames(abnames, attackEndSkill);
    }

    void StartSkillAttack()
    {
        if (IsEquippingSpecialWeapon())
            Attack.Play(UpdateAttackState());
    }

    IEnumerator UpdateAttackState()
    {
        (attackState, waitForSkillFinish) = (AttackState.First, true);
        var watchesAt = Time.Now + watchStartTime;
        yield return SkillInterval();
        // The increment is evaluated before NextSkillNames, which therefore sees the new state:
        // First becomes Extra and takes an extra1 set, Extra becomes Finale and takes an extra2
        // set.
        while (attackState < AttackState.Finale && doExtraSkill)
            yield return Serve(++attackState, ByLevel(NextSkillNames(), skillLevel - 1));
        // The index is worked out before Serve changes the state: First gives 0, Extra 1 and
        // Finale 2.
        yield return Serve(AttackState.Ending, attackEndSkill.ElementAtOrDefault(attackState - AttackState.First));

        IEnumerator Serve(AttackState state, string? skill)
        {
            attackState = state;
            // Cleared before the skill starts, so that only revivals and hits from here on can
            // earn another strike.
            doExtraSkill = false;
            risen.Clear();
            goSkill(skill, true, false);
            return SkillInterval();
        }

        IEnumerator SkillInterval()
        {
            while (GetSkillManager()?.IsSkillInterval() == true)
            {
                // Tried again each frame until at least one enemy is found; from then on the list
                // stays as it is until LookAway, so no handler is added twice.
                if (watched.Count == 0 && Time.Now >= watchesAt)
                    Watch();
                yield return null;
            }
        }
    }

    string[] NextSkillNames() => (attackState, CheckRightDirection()) switch
    {
        (AttackState.Extra, true) => extra1SkillNames,
        (AttackState.Extra, false) => extra1LeftSkillNames,
        (_, true) => extra2SkillNames,
        _ => extra2LeftSkillNames,
    };

    void Watch()
    {
        foreach (var foe in Battle?.enemyUnits ?? [])
        {
            if (foe.Alive()?.IsRunning() != true || foe.GetReviveController() is not { } lives)
                continue;
            lives.OnRevive.Add(NotifyHeartBreak);
            watched.Add(lives);
        }
    }

    /// <summary>
    /// Takes off what Watch has added; otherwise the next attack would add the handlers again, and
    /// revivals between attacks would still be recorded.
    /// </summary>
    void LookAway()
    {
        foreach (var lives in watched)
            lives.OnRevive.Remove(NotifyHeartBreak);
        watched.Clear();
        risen.Clear();
        doExtraSkill = false;
    }

    void NotifyHeartBreak(QorBattleController2 foe) => risen.Add(foe.GetID());
}
