namespace Vantoria.Game.Battle.Skills;

// Stops and removes many skills or effects at once. The end of one may start another, so each loop runs over a copy.
public partial class QorSkillPoolManager
{
    /// <summary>Everything stands still for so many seconds.</summary>
    public void AllHitStop(float stopTime)
    {
        foreach (var sm in Living(id2sm))
            sm.StartHitStop(stopTime);
        foreach (var pm in Living(id2pm))
            pm.SetTimeStop(stopTime);
    }

    /// <summary>Everything stands still until <see cref="EndAllTimeStop"/>.</summary>
    public void StartAllTimeStop()
    {
        foreach (var sm in Living(id2sm))
            sm.StartZedareTimeStop();
        foreach (var pm in Living(id2pm))
            pm.SetZedareTimeStop();
    }

    public void EndAllTimeStop()
    {
        foreach (var sm in Living(id2sm))
            sm.EndZedareTimeStop();
        foreach (var pm in Living(id2pm))
            pm.ResetZedareTimeStop();
    }

    public void DeleteAllSkillAndParticle()
    {
        foreach (var child in Transform)
            Destroy(child.Object);
        spent.Clear();
        spentEffects.Clear();
    }

    /// <summary>Ends the effects whose names begin with this prefix.</summary>
    public void RemoveParticleManager(string? pname, ParticleStopMode stopMode)
    {
        foreach (var pm in GetParticleManagers(pname))
        {
            if (stopMode == ParticleStopMode.Delete)
                pm.destroyParticle();
            else
                pm.RunFadeOut();
        }
    }

    /// <summary>Removes the unit's skills whose names begin with one of these, or all of them, without running their ends.</summary>
    /// <param name="skillNames">The method removes bundle names from these texts.</param>
    public void RemoveSkillsBySkillManager(QorSkillManager2? targetSkillManager, List<string>? skillNames)
    {
        if (targetSkillManager == null)
            return;
        if (skillNames != null)
            LeaveOutBundles(skillNames, evenWithoutOne: false);
        foreach (var skill in Living(id2skill))
        {
            if (skill.parentSkillManagerScr == targetSkillManager
                && (skillNames is not { Count: > 0 }
                    || skillNames.Exists(name => name != "" && skill.Object.Name.StartsWith(name, StringComparison.Ordinal))))
            {
                Destroy(skill.Object);
            }
        }
    }

    /// <summary>Ends the skills and effects of these names, or takes them away at once.</summary>
    /// <param name="skillNames">Loses the names of the bundles.</param>
    public void RemoveSkillsByName(List<string> skillNames, bool instant)
    {
        if (skillNames.Count == 0)
            return;
        LeaveOutBundles(skillNames, evenWithoutOne: true);
        foreach (var skill in Living(id2skill))
        {
            if (!IsMeant(skill))
                continue;
            if (instant)
                Destroy(skill.Object);
            else
                skill.EndSkill();
        }
        foreach (var pm in Living(id2pm))
        {
            if (!IsMeant(pm))
                continue;
            if (instant)
                Destroy(pm.Object);
            else
                pm.RunFadeOut();
        }

        bool IsMeant(Component c) => skillNames.Contains(c.Object.Name.Replace("(Clone)", ""));
    }

    /// <summary>The part after the bundle's name; empty without one.</summary>
    public string GetOriginalSkillName(string? skillName) => skillName?.IndexOf(':') is >= 0 and var colon ? skillName[(colon + 1)..] : "";

    static void LeaveOutBundles(List<string> names, bool evenWithoutOne)
    {
        for (var i = 0; i < names.Count; i++)
        {
            var colon = names[i]?.IndexOf(':') ?? -1;
            if (colon >= (evenWithoutOne ? 0 : 1) && colon < names[i].Length - 1)
                names[i] = names[i][(colon + 1)..];
        }
    }

    static List<T> Living<T>(OrderedDictionary<int, T> registered) where T : Component
    {
        List<T> living = new(registered.Count);
        foreach (var component in registered.Values)
        {
            if (component != null)
                living.Add(component);
        }
        return living;
    }
}
