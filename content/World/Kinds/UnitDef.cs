using ShotUIType = Vantoria.Game.Battle.Hud.Aiming.QorBattleShotUIManager.ShotUIType;

namespace Vantoria.Content.World.Kinds;

/// <summary>One companion: its item, status, trade, weapon and skill all follow from this line.</summary>
/// <param name="Job">
/// Its number, which also tells the game its kind: 1 to 199 are first forms, 200 to 399 guests, 400 to 499 little ones, 500 to 599 the women of the
/// terraces, 600 + n is the taller self of n, 900 to 949 are heroes and 950 to 989 people out of tales. Companions that can be hired have a number up
/// to 89 or from 601 on, since the same number is their category of weapons.
/// </param>
/// <param name="Rank">Rarity: 0 is one star.</param>
/// <param name="Verb">Way in which the skill's thing plays the pattern.</param>
internal sealed record UnitDef(int Job, Words Name, Words Trade, Attribute Attribute, int Rank, Growth Growth, Words Weapon, Words Skill,
                               SkillPattern Pattern, SkillVerb Verb = SkillVerb.None)
{
    /// <summary>Of what a guest gives to the player: who has come half the way can carry it.</summary>
    const int PlayersRank = 3;

    /// <summary>This and the number of its first form is a taller self.</summary>
    public const int Taller = 600;

    const int ForMembers = 200, OfGuests = (int)ItemCategory.COLLABO_CHARA_ONLY_WEAPON, PerCategory = 10_000, Own = 8, Special = 20;

    /// <summary>By which it is known: its attribute, or the light or dark that has covered it.</summary>
    public Attribute Side { get => field == Attribute.None ? Attribute : field; init; }

    /// <summary>Out of the wardrobe; the companions of the first hour have recipes of their own.</summary>
    public Art.Figures.Trade? Look { get; init; }

    public Role Plays { get => field ?? (Look is { Folds: true } ? Role.Folding : Role.Common); init; }

    /// <summary>Adds the components that its role reads from the body, which is loaded later than the rest.</summary>
    public Action<SceneObject>? Body { get; init; }

    /// <summary>
    /// Its weapon is a flock of small things that follow it, more with each skill level; the thing in its hand is a part of its dress.
    /// </summary>
    public bool HasFlock { get; init; }

    /// <summary>Additional skills of its role; <see cref="SkillNames"/> returns their names.</summary>
    public Func<UnitDef, IEnumerable<Template>>? MoreSkills { get; init; }

    /// <summary>Effects of its skill besides the pattern.</summary>
    public Skills.Knacks.Knack[] Knacks => Skills.Knacks.CompanionKnacks.Of(this);

    /// <summary>Light and darkness are strong against each other, so their blows have to carry them.</summary>
    public bool StrikesWithItsSide => Side is Attribute.Light or Attribute.Dark;

    /// <summary>Whom it strikes suffers more than the usual blow.</summary>
    public bool HasOwnBlow => StrikesWithItsSide || Knacks.Any(knack => knack.ChangesBlows);

    /// <summary>A knack that needs no words only shows the pattern differently.</summary>
    public bool FollowsPattern => !Knacks.Any(knack => knack is { IsInsteadOfPattern: true, Note: not null });

    /// <summary>Description of its skill for players.</summary>
    public Words SkillNote
    {
        get
        {
            // The pattern tells whom it strikes.
            var notes = Knacks.Where(knack => knack.Note != null).OrderBy(knack => knack.Tells).Select(knack => knack.Note!.Value);
            if (FollowsPattern)
                notes = notes.Prepend(Knacks.Any(knack => knack.IsWide) ? SkillPatterns.Widely : Pattern.Note());
            if (Treat > 0 && Planets.Open.Any(planet => Planets.PlaceOf(planet) == Treat))
                notes = notes.Append(Treats.Note(Treat));
            return Words.Joined(notes);
        }
    }

    /// <summary>The weapon with which it can do more: its thing, twice as large.</summary>
    public Words? OwnWeapon => OwnWeapons.Of(this);

    /// <summary>Number of kicks between two calls of its skill; 0 for companions that can't be called.</summary>
    public int CallTurns { get; init; }

    /// <summary>The choice that the player has beside it while it is pulled.</summary>
    public ShotUIType? Choice { get; init; }

    /// <summary>The planet whose treat it carries: its place on the ring. 0 for most.</summary>
    public int Treat { get; init; }

    /// <summary>The number of its form in the middle of a battle; 0 for companions without one.</summary>
    public int TurnsInto { get; init; }

    /// <summary>The companion who turns into it. It comes with that one, and can't be called or equipped.</summary>
    public UnitDef? FormOf => Array.Find(Units.All, one => one.TurnsInto == Job);

    /// <summary>Nobody forgets his craft when he outgrows himself.</summary>
    public Craft Knows { get => field | (FormerSelf?.Knows ?? Craft.None); init; }

    /// <summary>A guest for a while. It can't be hired, its trade can't be learned, and its weapon is a part of its dress.</summary>
    public bool IsGuest { get; init; }

    /// <summary>A guest who shows the player his trade: there is a thing of it that the player can carry.</summary>
    public bool Teaches => IsGuest && Job is >= 900 and < 950;

    /// <summary>One of the little ones, who grow with their copies.</summary>
    public bool IsSeedling => Job is >= 400 and < 500;

    public bool IsTaller => Job is > Taller and < Taller + 90;

    /// <summary>Who becomes this one; null for whoever is as he came.</summary>
    public UnitDef? FormerSelf => IsTaller ? Array.Find(Units.All, one => one.Job == Job - Taller) : null;

    public int WeaponId => IsGuest ? OfGuests * PerCategory + Job * 10 + 1 : (IsTaller ? Job + ForMembers : Category) * PerCategory + 1;

    /// <summary>What it carries once it has learned enough; the same as before for those whose trade has nothing finer.</summary>
    public int LaterWeaponId => World.Weapons.All.Where(weapon => weapon.Category == Job && weapon.Rank > Rank && weapon.Id % PerCategory < Special)
        .MinBy(weapon => weapon.Rank)?.Id ?? WeaponId;

    /// <summary>Weapon with which the player takes up its trade. For the trade of a taller companion the player has another item.</summary>
    public int PlayersWeaponId => IsGuest && !Teaches ? 0 : Category * PerCategory + 1;

    /// <summary>A form holds what the companion holds.</summary>
    public int OwnWeaponId => (FormOf ?? this).WeaponId + Own;
    public int PlayersOwnWeaponId => IsGuest ? OwnWeaponId : (FormOf ?? this).PlayersWeaponId + Own;

    /// <summary>In its own hand or in that of the player.</summary>
    public bool IsOwnWeapon(int item) => item == OwnWeaponId || item == PlayersOwnWeaponId;

    /// <summary>All items that it or the player in its trade can carry.</summary>
    public IEnumerable<ItemDef> Weapons
    {
        get
        {
            if (Teaches)
                yield return Carried(PlayersWeaponId, Weapon, PlayersRank, Rank);
            foreach (var id in IsTaller ? (int[])[WeaponId, PlayersWeaponId] : [WeaponId])
            {
                yield return Carried(id, Named(id, Weapon), Rank, Rank);
                if (OwnWeapon is { } own)
                    yield return Carried(id + Own, Named(id, own), Math.Min(Rank + 1, Balance.BestWeapon), Rank + 1);
            }

            // The one that makes a companion outgrow itself says whose it is: the player's looks alike.
            Words Named(int id, Words name)
            {
                if (id == PlayersWeaponId || !IsTaller && !Teaches)
                    return name;
                var who = (FormerSelf ?? this).Name;
                return ($"{who.En}'s {name.En}", $"{who.Ja}の{name.Ja}");
            }

            static ItemDef Carried(int id, Words name, int rank, int strength) =>
                new(id, name, rank, UnitRows.WeaponPower(strength), UnitRows.WeaponStep(strength), name.En);
        }
    }

    int Category => Job is > 0 and < 90 or > Taller and < Taller + 90 or >= 900 and < 990 ? Job
        : throw new InvalidDataException($"{Name.En} can't be hired as number {Job}: its weapons would be tickets, dresses or recipes");

    /// <summary>Names of a skill's templates, by level.</summary>
    /// <param name="skill">First part of the templates' names; the level follows.</param>
    public string[] SkillNames(string skill) => Skills.CompanionSkills.Names(Job, skill);
}
