namespace Vantoria.Content.Skills;

/// <summary>
/// Writes skills by hand: <c>skill.At&lt;QorSkillSoundElement2&gt;(0.2f, sound => sound.audioName = "P_SE_Heal")</c> is heard after a fifth of a
/// second. What an element can do stands at its fields.
/// </summary>
internal static class SkillKit
{
    /// <param name="name">Of a bundle, or of an asset in one.</param>
    /// <param name="seconds">After which it ends.</param>
    public static Template Skill(string name, float seconds, Action<SceneObject> elements, Action<QorSkill2>? set = null) => Author.Template(name, o =>
    {
        o.With<QorSkill2>(skill =>
        {
            skill.endTime = seconds;
            set?.Invoke(skill);
        });
        elements(o);
    });

    /// <summary>An element that runs once, at a second of the skill's clock.</summary>
    public static T At<T>(this SceneObject skill, float time, Action<T>? set = null) where T : QorSkillBaseElement2 =>
        skill.Child(typeof(T).Name).With<T>(element =>
        {
            element.runTime = time;
            set?.Invoke(element);
        });

    /// <summary>An element that runs several times.</summary>
    public static T Every<T>(this SceneObject skill, float interval, int count, float from, Action<T>? set = null) where T : QorSkillBaseElement2 =>
        skill.At<T>(from, element =>
        {
            (element.runIntervalTime, element.runCount) = (interval, count);
            set?.Invoke(element);
        });

    /// <summary>An effect that goes by itself.</summary>
    /// <param name="seconds">For which it makes particles; after as many again the last one is gone.</param>
    public static Template Effect(string name, float seconds, Action<SceneObject> particles) => Author.Template(name, o =>
    {
        o.With<QorParticleManager>(effect => effect.playTime = effect.fadeOutTime = seconds);
        particles(o);
    });
}
