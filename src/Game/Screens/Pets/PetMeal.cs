using System.Collections;

namespace Vantoria.Game.Screens.Pets;

/// <summary>The bowl before a pet. The chosen food flies into it, and the pet eats it in a few bites.</summary>
public class PetMeal : Component
{
    const int MostBites = 5;
    const float FlightTime = 0.35f, BiteTime = 0.3f, GreatTime = 1.2f;

    /// <summary>Height of the way into the bowl, and by how many degrees a pet leans over it.</summary>
    const float Arc = 110, Lean = 38;

    public QorItemEquipUpgrade EquipScene;

    /// <summary>A piece on its way, and where that begins and ends.</summary>
    public IconPlace Food;
    public Vector3 From, To;

    /// <summary>Sometimes the same food does twice as much.</summary>
    public ScaleTween Great;

    public string dropSound = "", biteSound = "", levelSound = "", greatSound = "";

    bool isHurried;

    internal bool IsEating { get; private set; }

    protected override void EnableStep()
    {
        QorInputManager.inputTouchDownEvent += Hurry;
        Great.Object.SetActive(false);
    }

    protected override void DisableStep()
    {
        QorInputManager.inputTouchDownEvent -= Hurry;
        IsEating = false;
    }

    /// <param name="belly">Experience before the meal, and the food's addition.</param>
    internal IEnumerator Eat(List<int> food, bool isGreat, RisingGauge belly, GrowthGauge bar, ValueChange level)
    {
        (IsEating, isHurried) = (true, false);
        var (bites, all) = (Math.Min(food.Count, MostBites), belly.Left);
        for (var bite = 1; bite <= bites && !isHurried; bite++)
        {
            Food.Show(food[(bite - 1) * food.Count / bites]);
            for (var time = 0f; time < FlightTime && !isHurried; time += Time.Frame)
            {
                var part = time / FlightTime;
                Food.Transform.LocalPosition = Maths.Lerp(From, To, part) + new Vector3(0, Arc * MathF.Sin(part * MathF.PI), 0);
                yield return null;
            }
            Food.Clear();
            Play(dropSound);
            Play(biteSound);
            var before = belly.Left;
            for (var time = 0f; time < BiteTime && !isHurried; time += Time.Frame)
            {
                Bow(MathF.Sin(time / BiteTime * MathF.PI));
                Fill(belly, Math.Max(belly.Left - (before - (long)(all / (float)bites * time / BiteTime)), 0), bar, level);
                yield return null;
            }
            Bow(0);
        }
        Food.Clear();
        Bow(0);
        Fill(belly, belly.Left, bar, level);
        if (isGreat)
        {
            // The pet hiccups a bell.
            Great.Object.SetActive(true);
            Great.Restart();
            Play(greatSound);
            isHurried = false;
            for (var time = 0f; time < GreatTime && !isHurried; time += Time.Frame)
                yield return null;
            Great.Object.SetActive(false);
        }
        IsEating = false;
    }

    static void Play(string sound) => QorSoundManager2.Instance.Alive()?.PlayAssetSe(sound, 1, 1);

    /// <summary>Called by a tap: skips the rest of the animation.</summary>
    internal void Hurry(Vector2 place) => isHurried = true;

    void Bow(float part)
    {
        if (EquipScene.Figure.Toy.Alive() is { } pet)
            pet.Transform.LocalEuler = pet.Transform.LocalEuler with { X = -Lean * part };
    }

    void Fill(RisingGauge belly, long more, GrowthGauge bar, ValueChange level)
    {
        if (belly.Add(more))
        {
            level.Show(belly.Level);
            Play(levelSound);
        }
        bar.Show(belly.Share, 0, atOnce: true);
    }
}
