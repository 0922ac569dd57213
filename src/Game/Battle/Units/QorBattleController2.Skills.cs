/*
 * Starts, chooses and stops the skills of a unit and fires its bullets. Most named skills go
 * through goSkill or goSkillTarget, which read the unit's current strength and hand it to the
 * skill manager; an empty name or a missing manager makes them do nothing. Ordinary attacks share
 * normalSkillIndex: SelectNormalSkill moves it and GoNormalSkillNowIndex runs what it points at.
 * Bullets get their strength through TakeAttack, which keeps a companion's share from being
 * applied twice.
 */
using System.Collections;

namespace Vantoria.Game.Battle.Units;

/// <summary>Skills that a unit runs.</summary>
public partial class QorBattleController2
{
    /// <summary>
    /// These five are only beginnings of names; GetChangeStateSkillName adds the size mark, as in
    /// P_Common:Change_type_04_M.
    /// </summary>
    const string changeStateAttackUpSkillName = "P_Common:Change_type_04_";
    const string changeStateDefUpSkillName = "P_Common:Change_type_05_";
    const string changeStateToGoo = "P_Common:Change_type_01_";
    const string changeStateToChoki = "P_Common:Change_type_02_";
    const string changeStateToPar = "P_Common:Change_type_03_";

    /// <summary>Endings of skills for small, middle and big models, and up to which size a model is small or middle.</summary>
    static readonly string[] sizeMarks = ["S", "M", "B"];
    /// <summary>
    /// Both limits are inclusive: a size of 5 is still small and 15 still middle.
    /// </summary>
    const float SmallModel = 5, MiddleModel = 15;

    /// <summary>The chosen attack; -1 before the first choice.</summary>
    internal int normalSkillIndex = -1;

    /// <summary>The moment in which a companion sent this unit; its strength has that share already.</summary>
    internal float? sentIn;

    /// <summary>Share of a companion's strength with which it acts now; none for those who know no taps.</summary>
    internal virtual float? Moment => sentIn;

    internal void TakeAttack(QorBattleController2 maker, float? moment)
    {
        // The share counts only if the maker was not sent in itself. A maker with power 100 and a
        // moment of 0.5 passes on 50; if that unit makes another, its 50 goes on whole instead of
        // shrinking to 25.
        atkPower = maker.GetAtkPower() * (maker.sentIn == null ? moment ?? 1 : 1);
        sentIn = moment;
    }

    /// <summary>Starts a skill with the unit's strength; null when it could not be started or has to be loaded first.</summary>
    public virtual SceneObject? goSkill(string? skillname, bool isMain, bool isWait)
    {
        // Lists of names and optional fields may hold nothing, so callers can pass a missing name
        // without a check of their own.
        if (GetSkillManager() is not { } skills || string.IsNullOrEmpty(skillname))
            return null;
        // Strength is read once at the start and passed by value, so later changes of the unit
        // don't reach these arguments.
        var (top, own, atk, attribute, critical, hitRitu) =
            (GetTopOwnerID(), GetID(), GetAtkPower(), GetAtkAttribute(), GetAtkCriticalPower(), GetAtkHitRitu());
        // Main or parallel picks the slot of the skill. Waiting variants load the asset first and
        // have no object to return, so null does not mean failure there.
        switch (isMain, isWait)
        {
            case (true, false):
                return skills.ExecMainAssetPoolSkill(top, own, skillname, atk, attribute, critical, hitRitu, 0);
            case (false, false):
                return skills.ExecParallelAssetPoolSkill(top, own, skillname, atk, attribute, critical, hitRitu, 0);
            case (true, true):
                skills.ExecMainAssetSkill(top, own, skillname, atk, attribute, critical, hitRitu, 0);
                return null;
            case (false, true):
                skills.ExecParallelAssetSkill(top, own, skillname, atk, attribute, critical, hitRitu, 0);
                return null;
        }
    }

    public SceneObject? goSkillTarget(string? skillname, bool isMain, int tarId, float atkPowerRate, Vector3 position, Quaternion rotation)
    {
        if (GetSkillManager() is not { } skills || string.IsNullOrEmpty(skillname))
            return null;
        // The rate scales this one skill only and leaves the unit's own power as it is.
        var (top, own, atk, attribute, critical, hitRitu) =
            (GetTopOwnerID(), GetID(), GetAtkPower() * atkPowerRate, GetAtkAttribute(), GetAtkCriticalPower(), GetAtkHitRitu());
        return isMain
            ? skills.ExecMainAssetPoolSkill(position, rotation, top, own, skillname, atk, attribute, critical, hitRitu, tarId)
            : skills.ExecParallelAssetPoolSkill(position, rotation, top, own, skillname, atk, attribute, critical, hitRitu, tarId);
    }

    public void goSkillTarget(string? skillname, bool isMain, int tarId, float atkPowerRate)
    {
        // The manager is needed here already, because the skill starts at its position and
        // rotation.
        if (GetSkillManager() is { } skills)
            goSkillTarget(skillname, isMain, tarId, atkPowerRate, skills.Transform.Position, skills.Transform.Rotation);
    }

    /// <summary>Runs as the unit's main skill, without attack power.</summary>
    public SceneObject? GoDirectSkill(SceneObject? template) =>
        GetSkillManager()?.ExecMainSkill(GetTopOwnerID(), GetID(), template, 0, AttributeType.None, 0, Chance.Sure, 0);

    /// <summary>
    /// Passes 0 as the target id.
    /// </summary>
    public SceneObject? GoDirectSkill(string? skillname, bool isMain, Vector3 position, Quaternion rotation, float atkPowerRate) =>
        goSkillTarget(skillname, isMain, 0, atkPowerRate, position, rotation);

    public SceneObject? GoDirectSkill(string? skillname, bool isMain, bool isWait) => goSkill(skillname, isMain, isWait);

    public SceneObject? GoDirectSkill(string? skillname) => goSkill(skillname, true, false);

    /// <summary>A shot of its own, as strong as it is when asked to be.</summary>
    public QorBattleController2? spawnBullet(string? assetName, Vector3 pos, Quaternion rot, bool copyAtkPower, bool usePowerUp)
    {
        // Gives up with null on an empty name, an asset that is no scene object, or a pooled
        // object without a battle controller.
        if (string.IsNullOrEmpty(assetName) || QorPatchManager.Instance.GetAssetBundleObject(Object, assetName) is not SceneObject template
            || QorObjectPoolManager.Instance.CreatePooled(Object, template, pos, rot)?.Get<QorBattleController2>() is not { } bullet)
        {
            return null;
        }
        // Without usePowerUp the scale is 1, and it is written even then, since a pooled bullet
        // may still have the size of its last use.
        var scale = usePowerUp ? GetSkillManager()?.skillScaleSize ?? 1 : 1;
        bullet.Object.Layer = Object.Layer;
        if (QorBattleManager.Instance.Alive()?.battleObjectsNode.Alive() is { } node)
            bullet.Transform.Parent = node;
        // Set after the parent, because a local scale is relative to it.
        bullet.Transform.LocalScale = new(scale);
        // The shooter's own id becomes the top owner, even if the shooter has an owner itself.
        if (bullet.GetSkillManager() is { } skills)
            (skills.topOwnerID, skills.skillScaleSize) = (GetID(), scale);
        // Without copyAtkPower the bullet's power is left alone, while hit rate and attribute are
        // taken over in both cases.
        if (copyAtkPower)
            bullet.TakeAttack(this, Moment);
        (bullet.hitRituPower, bullet.attributeType) = (GetAtkHitPower(), GetAtkAttribute());
        bullet.SetParentBattleController(this);
        return bullet;
    }

    /// <summary>
    /// Damage reactions run in parallel, beside the main skill; death, entry, victory and defeat
    /// take the main slot.
    /// </summary>
    public virtual void GoNormalDamageSkill() => goSkill(normalDamageSkillName, false, false);

    public virtual void GoWeakDamageSkill() => goSkill(weakDamageSkillName, false, false);

    public virtual void GoDeadSkill() => goSkill(deadSkillName, true, false);

    public virtual void GoBattleRecoveryDeadSkill() => goSkill(deadSkillName, true, false);

    public virtual void GoEnterSkill() => goSkill(enterSkillName, true, false);

    public virtual void GoWinSkill() => goSkill(winSkillName, true, false);

    public virtual void GoLoseSkill() => goSkill(loseSkillName, true, false);

    /// <summary>Shown when a unit changes with few hit points left.</summary>
    public virtual string GetChangeStateSkillName()
    {
        var name = changeType switch
        {
            ChangeStateType.AttackUp or ChangeStateType.AttackUpAll => changeStateAttackUpSkillName,
            ChangeStateType.DefUp or ChangeStateType.DefUpAll => changeStateDefUpSkillName,
            ChangeStateType.ToStrong or ChangeStateType.ToWeak or ChangeStateType.ToStrongAll or ChangeStateType.ToWeakAll => attributeType switch
            {
                AttributeType.Par => changeStateToPar,
                AttributeType.Choki => changeStateToChoki,
                AttributeType.Goo => changeStateToGoo,
                _ => null,
            },
            _ => null,
        };
        // Without an attribute there is nothing to show either: a size alone names no skill.
        return name == null ? "" : name + sizeMarks[GetModelSizeType()];
    }

    public void GoChangeStateSkill()
    {
        // An empty name means that this change has no effect to show, so no skill is asked for.
        if (GetChangeStateSkillName() is { Length: > 0 } name)
            GetSkillManager()?.ExecParallelAssetSkill(name);
    }

    /// <summary>0 small, 1 middle, 2 big.</summary>
    public int GetModelSizeType() => (GetAvatar()?.GetModelSize() ?? 0) switch
    {
        <= SmallModel => 0,
        <= MiddleModel => 1,
        _ => 2,
    };

    /// <summary>Chooses the next attack.</summary>
    public virtual void SelectNormalSkill()
    {
        // Counts the attacks to the left only if the unit has some and does not face right;
        // otherwise the ordinary list sets the limit.
        var count = leftNormalSkillNames.Count > 0 && !CheckRightDirection() ? leftNormalSkillNames.Count : normalSkillNames.Count;
        // Keeps the index as it was, which is -1 if nothing was ever chosen.
        if (count == 0)
            return;
        var next = normalSkillIndex + 1;
        // Starting from -1 with three attacks, Loop gives 0, 1, 2, 0 and Clamp gives 0, 1, 2, 2. A
        // mode not named here repeats the current attack.
        normalSkillIndex = normalSkillMode switch
        {
            NormalSkillMode.Random => Rand.Range(0, count),
            NormalSkillMode.Clamp => Math.Min(next, count - 1),
            NormalSkillMode.Loop => next < count ? next : 0,
            _ => normalSkillIndex,
        };
    }

    public virtual void GoNormalSkill()
    {
        SelectNormalSkill();
        // Must follow the selection, or the previous attack would run again.
        GoNormalSkillNowIndex();
    }

    /// <summary>Uses the ordinary list; subclasses with separate attacks to the left override it.</summary>
    public virtual void GoNormalSkill(int index, bool isMain) => goSkill(GetNormalSkillName(index), isMain, false);

    public void GoNormalSkill(int index) => GoNormalSkill(index, true);

    /// <summary>Runs the chosen attack again.</summary>
    public void GoNormalSkillNowIndex()
    {
        // The index is still -1 if no attack could be chosen.
        if (normalSkillIndex >= 0)
            GoNormalSkill(normalSkillIndex, true);
    }

    public int GetNormalSkillNowIndex() => normalSkillIndex;

    /// <summary>
    /// Takes the index unchecked; one outside the list makes GetNormalSkillName return null, and
    /// then no skill starts.
    /// </summary>
    public void SetNormalSkillNowIndex(int index) => normalSkillIndex = index;

    public string? GetNormalSkillName(int index) => NameAt(normalSkillNames, index);

    /// <summary>
    /// Looks in the ordinary list only, not in the attacks to the left.
    /// </summary>
    public bool CheckExecNormalSkillNowIndex() => GetSkillManager() != null && !string.IsNullOrEmpty(GetNormalSkillName(normalSkillIndex));

    public virtual int GetNromalSkillSequenceCount() => 1;

    /// <summary>
    /// The step number is ignored here, which fits the single step that GetNromalSkillSequenceCount
    /// reports; a subclass with more steps has to override both.
    /// </summary>
    public virtual void GoNormalSkillSequence(int sequenceNo) => GoNormalSkill();

    public virtual void GoEventSkill(int index, bool isWaitLoading) => GoEventSkill(index, true, isWaitLoading);

    public void GoEventSkill(int index, bool isMain, bool isWaitLoading) => goSkill(NameAt(eventSkillNames, index), isMain, isWaitLoading);

    IEnumerator WaitAndResetFace(float waitTime)
    {
        // Without an avatar the routine ends at once, without the wait.
        if (GetAvatar() is not { } avatar)
            yield break;
        yield return Wait.Seconds(waitTime);
        // The avatar may have been destroyed during the wait, so it is tested again.
        avatar.Alive()?.ResetFace();
    }

    public virtual void GoAbsorptionSkill() => goSkill(AbsorptionAfterSkillName, true, true);

    public virtual IEnumerator CheckAndGoAbsorptionSkill()
    {
        // Goes by index and asks for Count each time, because the list changes in the loop and may
        // change during the waits; an enumerator would not survive that.
        for (var i = 0; i < buffStatus.Count; i++)
        {
            if (Absorbs(buffStatus[i].buffType))
            {
                // Stepping back makes up for the removal: after index 2 is deleted, i is 1 and the
                // loop goes on at 2, where the next effect now stands.
                DeleteSkillBuff(buffStatus[i--], true);
                if (!string.IsNullOrEmpty(AbsorptionAfterSkillName))
                    GoAbsorptionSkill();
                var patience = new Patience();
                // Holds on until the absorption skill is over; patience puts a bound on the wait
                // in case the skill does not end.
                while (IsRunning() && IsSkillInterval() && patience.With(this))
                    yield return Wait.FrameEnd;
                // A unit that stopped running during the wait keeps its mode.
                if (IsRunning())
                    SetNowMode(CharaMode.Standby);
            }
            // At most one effect is looked at per frame.
            yield return null;
        }

        // Poisons stand for one another: a unit that absorbs one of them absorbs the whole group.
        // Other types must match exactly.
        bool Absorbs(BuffType type) => type == AbsorptionDeBufType
            || EffectGroups.Poisons.Contains(type) && EffectGroups.Poisons.Contains(AbsorptionDeBufType);
    }

    /// <summary>
    /// Units without lead attack data report an empty name and not done, and marking them as done
    /// has no effect.
    /// </summary>
    public string GetLeadAttackSkillName() => LeadAttackSkillData.Alive()?.m_LeadAttackSkillName ?? "";

    public virtual void SetDoneLeadAttackSkill() => LeadAttackSkillData.Alive()?.m_IsDoneLeadAttackSkill = true;

    public bool IsDoneLeadAttackSkill() => LeadAttackSkillData.Alive()?.m_IsDoneLeadAttackSkill == true;

    public virtual string GetLeadEnterSkillName() => "";

    public virtual void GoLeadEnterSkill() { }

    /// <summary>
    /// Ends whatever skill is running, without a check that it is the entry skill.
    /// </summary>
    public virtual void CancelLeadEnterSkill() => GetSkillManager()?.EndSkill();

    public void GoBuff2ndAttack()
    {
        if (GetBuff2ndAttackSkillName() is { } name)
            goSkill(name, true, false);
    }

    /// <summary>The attack that an effect on the unit grants.</summary>
    string? GetBuff2ndAttackSkillName()
    {
        foreach (var buff in buffStatus)
        {
            // The first effect in the list that names an attack wins; later ones are not used.
            if (!string.IsNullOrEmpty(buff.buffAttackSkillName))
                return buff.buffAttackSkillName;
        }
        return null;
    }

    /// <summary>Its skill goes on, or an attack in steps that belongs to it, and others wait.</summary>
    public virtual bool IsSkillInterval() => attack is { IsAwaited: true } || mySkillManager.Alive()?.IsSkillInterval() == true;

    public virtual bool IsSkillHit() => myUnitType != UnitType.Bullet;

    public virtual bool IsSkillSearchTarget() => true;

    public virtual void StopSkill()
    {
        // Both parts are needed: the manager ends the skill, while the animation belongs to the
        // avatar.
        GetSkillManager()?.EndSkill();
        StopSkillAnimation(false);
    }

    /// <summary>Stops the running skill only if it has this name.</summary>
    public virtual void StopSkill(string skillName)
    {
        // Keeps a late request from ending a skill that has started since.
        if (GetSkillManager()?.GetRunningSkill()?.Name == skillName)
            StopSkill();
    }

    public void StopSkillAnimation(bool immediate) => GetAvatar()?.StopSkillAnimation(immediate);

    /// <summary>Cancels the running skill instead of ending it.</summary>
    public void ForceStopSkill() => GetSkillManager()?.ForceEndSkill();

    /// <summary>
    /// Null for an index outside the list, -1 included, so callers need no range check before
    /// goSkill.
    /// </summary>
    static string? NameAt(List<string> names, int index) => index >= 0 && index < names.Count ? names[index] : null;
}
