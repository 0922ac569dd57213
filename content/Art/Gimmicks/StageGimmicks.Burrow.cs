/*
 * Sets up the lamp and the sugar loaf with their skills and their boxes for hits. What depends on
 * the wave comes from HillLights.Add, which gives each lamp its light and its state at the start,
 * and each loaf the list of lit places.
 */
using Vantoria.Content.Skills;
using Vantoria.Game.Battle.Stage.Gimmicks;

namespace Vantoria.Content.Art.Gimmicks;

// Units of the Lantern Burrow.
internal static partial class StageGimmicks
{
    /// <summary>
    /// The keys repeat the names in HillLights as text, so a new name must go into both.
    /// </summary>
    static Dictionary<string, Part> Burrow => new()
    {
        ["Hill Lamp"] = new(Is<HillLamp>(lamp =>
        {
            (lamp.OnSkillName, lamp.OnInstantSkillName) = (GimmickSkills.Of("LampLights"), GimmickSkills.Of("LampIsLit"));
            (lamp.OffSkillName, lamp.OffInstantSkillName) = (GimmickSkills.Of("LampGoesOut"), GimmickSkills.Of("LampIsDark"));
            // Whoever strikes the one that burns leaves it as it is.
            (lamp.OffHitCount, lamp.isNoSkillTarget, lamp.onCharaMode) = (-1, true, FrontierCounter.AttackerMode.ThrownOnly);
        }), (0, .44f, .56f)),
        ["Sugar Loaf"] = new(Is<SugarLoaf>(loaf =>
        {
            (loaf.deadSkillName, loaf.recoveryDeadSkill) = (GimmickSkills.Of("SugarMelts"), GimmickSkills.Of("SugarIsSyrup"));
            loaf.Object.With<QorGimmickAttachData>(stands => stands.m_Unbreakable = true);
        }), (.8f, .8f, .6f)) { IsArea = true },
    };
}
