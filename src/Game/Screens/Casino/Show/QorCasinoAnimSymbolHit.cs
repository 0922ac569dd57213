using static System.MathF;

namespace Vantoria.Game.Screens.Casino.Show;

/// <summary>Buttons fly out of the drums and into the plate below. The number counts along, and stops when the last one lands.</summary>
public class QorCasinoAnimSymbolHit : Component
{
    const string Landing = "P_SE_Casino_Common_Medal";

    /// <summary>Seconds between the first two buttons and from the drums to the plate, and how high they fly.</summary>
    const float Apart = 0.035f, FlightTime = 0.75f, Height = 150;

    /// <summary>Landings that are heard, and seconds between them.</summary>
    const int Heard = 10;

    const float HeardApart = 0.1f;

    public Sprite[] Buttons = [];
    public Label Count;

    /// <summary>Animates the number when a button lands.</summary>
    public ScaleTween Knock;

    /// <summary>Buttons start within it, and land here.</summary>
    public Vector2 Drums, Plate;

    readonly List<(Vector2 From, float Turn)> flights = [];
    int won, landed, sounds;
    float began, heardAt;

    public bool IsFlying => landed < flights.Count;

    /// <summary>Seconds until all have landed.</summary>
    public float Duration => flights.Count * Apart + FlightTime;

    public void Play(int medals)
    {
        (won, landed, sounds, began, heardAt) = (medals, 0, 0, Time.Now, float.MinValue);
        flights.Clear();
        for (var i = Math.Clamp(medals, 1, Buttons.Length); i > 0; i--)
            flights.Add((new(Rand.Aside.Range(-Drums.X, Drums.X), Rand.Aside.Range(-Drums.Y, Drums.Y)), Rand.Aside.Range(-500f, 500f)));
        Count.Text = "";
    }

    public void Clear()
    {
        flights.Clear();
        Count.Text = "";
        foreach (var button in Buttons)
            button.Enabled = false;
    }

    protected override void FrameStep()
    {
        for (var i = landed; i < flights.Count; i++)
        {
            var share = (Time.Now - began - i * Apart) / FlightTime;
            Buttons[i].Enabled = share is > 0 and < 1;
            if (share >= 1)
                Land(i + 1);
            else if (share > 0)
                Move(Buttons[i].Transform, flights[i], share);
        }
    }

    void Move(Transform button, (Vector2 From, float Turn) flight, float share)
    {
        // Up first, and then down faster and faster.
        var place = Maths.Lerp(flight.From, Plate, share * share) + new Vector2(0, Height * Sin(share * PI) * (1 - share * .5f));
        (button.LocalPosition, button.LocalEuler) = (new(place, button.LocalPosition.Z), new(0, 0, flight.Turn * share));
    }

    void Land(int count)
    {
        landed = Math.Max(landed, count);
        // A number that didn't change needs no new text.
        Count.Text = $"+{(long)won * landed / flights.Count:N0}";
        if (sounds >= Heard || Time.Now < heardAt + HeardApart)
            return;
        (heardAt, sounds) = (Time.Now, sounds + 1);
        Knock.Restart();
        QorSoundManager2.Instance.Alive()?.PlayAssetSe(Landing, 1, 1);
    }
}
