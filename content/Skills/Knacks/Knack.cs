using Vantoria.Content.World;

namespace Vantoria.Content.Skills.Knacks;

/// <summary>
/// An effect of a companion's skill besides its pattern. Patterns and knacks are combined: <see cref="CompanionKnacks"/> assigns them to companions.
/// </summary>
/// <param name="Note">Sentence in the description of the skill; none for knacks that are only seen or heard.</param>
internal sealed record Knack(Words? Note = null)
{
    /// <summary>What a sentence of a description tells, in the order in which players need it.</summary>
    public enum Part
    {
        /// <summary>Who is struck or helped.</summary>
        Whom,

        /// <summary>What stays on them.</summary>
        Lasts,

        /// <summary>What else happens, and when: on a tap, when its owner is struck, once in a wave.</summary>
        When,

        /// <summary>On whom it works better than on others.</summary>
        HowMuch,
    }

    /// <summary>What <see cref="Note"/> tells. It follows from what the knack does, unless this says something else.</summary>
    public Part Tells
    {
        get => given ?? (IsInsteadOfPattern ? Part.Whom : Leaves != null ? Part.Lasts : Wounds != null ? Part.HowMuch : Part.When);
        init => given = value;
    }

    readonly Part? given;

    /// <summary>All usual blows reach so far from the first level on.</summary>
    public const float Near = 3;

    /// <summary>Replaces the pattern; the skill keeps the pattern's name and sign.</summary>
    public Action<CompanionMove>? Moves { get; init; }

    /// <summary>The class of its owner plays skills of its own: nothing is left of the pattern.</summary>
    public bool IsInsteadOfPattern { get => field || Moves != null; init; }

    /// <summary>In place of the ball in which a pattern strikes once: into a skill, at a time, as wide.</summary>
    public Func<SceneObject, float, float, StrikingElement>? Shape { get; init; }

    /// <summary>With its shape a blow reaches farther than the pattern's would.</summary>
    public bool IsWide { get; init; }

    /// <summary>
    /// Distance of a target at which its owner stops walking in a turn, and strikes: not farther than the blow reaches at the first level, or it would
    /// stand there and strike nobody until the wave ends. The others strike units nearby.
    /// </summary>
    public float? Sight { get; init; }

    /// <summary>What falls from above visits each foe in reach before it comes to one again.</summary>
    public bool VisitsEach { get; init; }

    /// <summary>Crates, walls and ledges stop what its owner throws: in a turn it goes at once to where nothing lies between.</summary>
    public bool NeedsFreeWay { get; init; }

    /// <summary>Damage at a level of the skill, where the class of its owner decides that; 0 where nobody can tell, as when others strike beside it.</summary>
    public Func<int, float>? Worth { get; init; }

    /// <summary>Into the skill, beside the pattern.</summary>
    public Action<SceneObject, UnitDef>? Adds { get; init; }

    /// <summary>What it adds is sent, and has a strength of its own: it grows with each skill level as the pattern's blows do.</summary>
    public bool SendsMore { get; init; }

    /// <summary>In place of ordinary damage, into the skill that runs on the target.</summary>
    public Action<SceneObject>? Wounds { get; init; }

    /// <summary>Light and dark beat no colour, and none resists them.</summary>
    public bool StrikesWithLight { get; init; }

    /// <summary>Defence counts for nothing, nor does the part of it that a foe owes to its colour.</summary>
    public bool GoesThroughDefence { get; init; }

    /// <summary>Elements that run after the damage.</summary>
    public Action<SceneObject>? Leaves { get; init; }

    /// <summary>Skills and things that it starts or sends, for the bundle of its owner.</summary>
    public Func<UnitDef, IEnumerable<Template>>? Needs { get; init; }

    /// <summary>Every blow lands where it hurts most.</summary>
    public bool FindsWeakSpots { get; init; }

    /// <summary>Reaches a friend, or several: a skill preview shows one.</summary>
    public bool IsForFriends { get; init; }

    /// <summary>Seen for a moment above the target; named as the signs beside the bars.</summary>
    public string? Sign { get; init; }

    /// <summary>What it is worth at each level of the skill, where that is not damage: told with the levels.</summary>
    public (Words Frame, int[] Each)? Levels { get; init; }

    /// <summary>For whoever has more to tell than a card has room for.</summary>
    public Knack Untold => this with { Note = null };

    public bool ChangesBlows => Wounds != null || Leaves != null;
}
