using Vantoria.Content.Art.Pictures;

namespace Vantoria.Content.Skills.Knacks;

/// <summary>Effects of a unit, shown above its head by the same signs as beside its bar.</summary>
internal static class Signs
{
    const float Above = 1.7f, Before = 6;

    /// <summary>Seconds from one showing of a lasting sign to the next.</summary>
    const float Interval = 2.4f;

    /// <summary>Of blows that go on through a unit's next lives. The game adds a colour, which tells through how many.</summary>
    public static readonly string Through = BattleEffects.Bundle + ":Through";

    /// <summary>Signs of lasting effects, shown until the unit is free of them.</summary>
    static readonly string[] lasting = ["stun", "sleep", "dark", "held", "clash", "defence_down", "attack_down", "burn", "curse", "broken",
        "life", "healing", "again", "unhealed", "no_life", "fuse", "poison"];

    /// <summary>Signs of what a foe is about to do: whoever aims must not miss them.</summary>
    static readonly string[] warnings = ["attack_down", "dark", "poison", "defence_down", "sleep", "stun", "burn", "unhealed", "no_life"];

    /// <summary>Signs of effects that all friends get at once.</summary>
    static readonly string[] told = ["ward", "critical", "attack_up", "defence_up", "pierce", "spirit", "cured"];

    public static IEnumerable<Template> All =>
    [
        .. lasting.Concat(told).Concat(CompanionKnacks.All.Select(knack => knack.Sign).OfType<string>()).Distinct().Select(sign => Make("Sign_" + sign, sign, .8f)),
        .. warnings.Select(sign => Make("Warning_" + sign, sign, Interval - .15f)), .. warnings.Select(sign => Worn("Warns_" + sign, "Warning_" + sign, Interval - .1f)),
        .. lasting.Select(sign => Worn("Worn_" + sign, "Sign_" + sign)),
        .. ((string[])["Blue", "Yellow", "Red"]).Select(colour => Worn("Through" + colour, "Sign_broken")),
    ];

    public static void Show(SceneObject skill, string sign, float time = .05f)
    {
        var shown = skill.Keeps(Effect("Sign_" + sign), .9f, Above);
        (shown.runTime, shown.offsetX, shown.rotationFix, shown.overHead) = (time, Before, true, true);
    }

    /// <summary>A skill that a lasting effect plays on its unit.</summary>
    public static string WornOf(string sign) => $"{BattleEffects.Bundle}:Worn_{sign}";

    /// <summary>A skill of a foe that shows what its next act leaves behind, for as long as the party aims.</summary>
    public static string WarningOf(string sign) => $"{BattleEffects.Bundle}:Warns_{sign}";

    static string Effect(string name) => $"{BattleEffects.Bundle}:{name}";

    static Template Make(string name, string sign, float life) => SkillKit.Effect(name, 0, o =>
        BattleEffects.Add(o, "Sign", BattleEffects.Ink("sign_" + sign, HudArt.LargeSign(sign)), 1, life, 1.1f, p =>
        {
            (p.StartColor, p.StartColor2, p.StartSpeed) = (Color.White, Color.White, 0);
            p.SizeOverLife = new() { Enabled = true, Curve = Curve.Of((0, .2f), (.12f, 1.15f), (.22f, 1), (.8f, 1), (1, 0)), XMultiplier = 1 };
        }));

    static Template Worn(string name, string effect, float seconds = .9f) => SkillKit.Skill(name, -1, skill =>
    {
        var shown = skill.Keeps(Effect(effect), seconds, Above);
        shown.runCount = -1;
        shown.runIntervalTime = Interval;
        shown.offsetX = Before;
        shown.rotationFix = true;
        shown.overHead = true;
        shown.particleFadeoutAtTheDestroy = true;
        shown.hidesWithOwner = true;
    }, skill => skill.linkMode = LinkMode.CenterTrace);
}
