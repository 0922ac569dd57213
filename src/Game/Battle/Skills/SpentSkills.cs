namespace Vantoria.Game.Battle.Skills;

/// <summary>
/// Pool of finished hit and fall skills: every hit starts one on its target. Only skills whose reference was never handed out are pooled, or
/// the holder of an old reference would suddenly control the skill of another hit.
/// </summary>
sealed class SpentSkills
{
    /// <summary>
    /// Besides all that harm or leave an effect on the unit: elements that keep nothing of a former life. A class that is derived from one of them
    /// may.
    /// </summary>
    static readonly HashSet<Type> forgetful =
    [
        typeof(QorSkillHitStopElement2), typeof(QorSkillHitStopElement3), typeof(QorSkillAvatarColorElement), typeof(QorSkillAvatarEdgeColorElement),
        typeof(QorSkillAvatarAlphaFadeElement2), typeof(QorSkillMotionElement2), typeof(QorSkillFaceElement2),
        typeof(QorSkillSoundElement2), typeof(QorSkillSoundElement3), typeof(PartySoundElement),
        typeof(QorSkillQuakeElement2), typeof(QorSkillMovingElement2), typeof(GivingWayElement), typeof(QorSkillBodyParticleElement),
        typeof(QorSkillStageGimmickConditionElement),
        typeof(KeptEffectElement), typeof(QorSkillChangeMaterialElement2), typeof(StruckLightElement),
        typeof(QorSkillBuffGenerateWeaknessesElement), typeof(QorSkillBuffGenerateWeaknessesPercentElement), typeof(QorSkillRuleBreakerElement),
        typeof(QorSkillResurrectionPenetrateBuffElement), typeof(QorSkillDownReviveCountElement), typeof(QorSkillDownReviveCountBuffElement),
        typeof(QorSkillAttributeChangeElement), typeof(QorSkillRecoveryElement2), typeof(QorSkillRecoveryBuffElement),
        typeof(QorSkillStageItemProbabilityElement2),
    ];

    // Keyed by the path of the skill or by its template.
    readonly Dictionary<object, Queue<(QorSkill2 Skill, int Frame)>> kept = [];

    public static bool CanServeAgain(QorSkill2 skill) =>
        skill.GetType() == typeof(QorSkill2) && Array.TrueForAll(skill.skillElements, static element => element != null && IsForgetful(element));

    /// <summary>Sees to so many that need not be made in the middle of a blow.</summary>
    public void Spare(string path, QorSkill2 pattern, int count)
    {
        var ready = kept.TryGetValue(path, out var skills) ? skills.Count(static spent => spent.Skill != null) : 0;
        for (; ready < count && Objects.Instantiate(pattern) is { } made; ready++)
        {
            QorPatchManager.Instance.GetAssetBundleObject(made.Object, path);
            made.servesFor = path;
            made.destroyMine();
        }
    }

    public void Keep(object key, QorSkill2 skill)
    {
        skill.Object.SetActive(false);
        if (!kept.TryGetValue(key, out var skills))
            kept.Add(key, skills = []);
        skills.Enqueue((skill, Time.FrameCount));
    }

    public QorSkill2? Take(object key)
    {
        if (!kept.TryGetValue(key, out var skills))
            return null;
        // One that has ended in this frame may still be in its own step.
        while (skills.TryPeek(out var oldest) && oldest.Frame != Time.FrameCount)
        {
            skills.Dequeue();
            // The skill was destroyed together with its battle.
            if (oldest.Skill == null)
                continue;
            oldest.Skill.RePooled();
            oldest.Skill.Object.SetActive(true);
            return oldest.Skill;
        }
        return null;
    }

    /// <summary>The battle has ended, and all of them with it.</summary>
    public void Clear() => kept.Clear();

    static bool IsForgetful(QorSkillBaseElement2 element) =>
        element is DamagingElement or QorSkillBuffElement2 or LastingEffectElement or ParticleElement { LetsGo: true }
            || forgetful.Contains(element.GetType());
}
