using System.Collections;

namespace Vantoria.Game.Screens.WorldMap.Planets;

/// <summary>The ring on which the planets of a galaxy hang. The one in front is the chosen one: its name is shown, and a tap leads there.</summary>
public partial class QorPlanetIconController : Component
{
    const string Night = "P_Planets:Night";

    /// <summary>World units that are no way at all.</summary>
    const float Near = 0.01f;

    public QorStageSelectManager sManager;
    public QorPlanetWorldBossController planetWorldBossController;
    public QorPerspectiveRenderingData Lens;
    public Transform PlanetRoot;

    public Label planetText;

    /// <summary>Pops up with a planet that has lost its wrapping.</summary>
    public ScaleTween planetTextScale;

    /// <summary>Threads and scraps of its felt.</summary>
    public ParticleSystem Burst;

    /// <summary>The reason why the planet can't be entered.</summary>
    public Label planetNote;

    readonly List<QorPlanetIcon> planets = [];
    PlanetNight? night;
    (int Width, int Height, float Size) screen;

    internal IReadOnlyList<QorPlanetIcon> Planets => planets;

    /// <summary>Index of the planet in front.</summary>
    internal int NowIndex { get; private set; }

    internal BoxCollider? DragArea => night.Alive()?.DragArea;

    SceneObject Ribbon => planetText.Transform.Parent!.Object;

    (int, int, float) Held => (Screen.Width, Screen.Height, PlanetRoot.WorldScale.X);

    public IEnumerator CreatePlanetIcon(int galaxyId)
    {
        var patches = QorPatchManager.Instance;
        Leave();
        yield return patches.WaitLoadAssetBundleObject(Object, Night, false);
        if (patches.GetAssetBundleObject(Object, Night) is not SceneObject sky || Instantiate(sky, PlanetRoot)!.Get<PlanetNight>() is not { } made)
            yield break;
        night = made;
        made.Touched = PlanetIconControllerScreenPress;
        if (Run.FrontierOldSelectPlanetIdTemp >= 0)
            (NowIndex, Run.FrontierOldSelectPlanetIdTemp) = (Run.FrontierOldSelectPlanetIdTemp, -1);
        for (var place = 0; place < PlacesOnRing; place++)
        {
            var id = Tables.GetIntFromLabel("galaxy_datas", galaxyId, "planet_id_" + (place + 1));
            var path = Tables.GetStringFromLabel("planet_datas", id, "planet_prefab_name") ?? "";
            yield return patches.WaitLoadAssetBundleObject(Object, path, false);
            if (patches.GetAssetBundleObject(Object, path) is not SceneObject template)
                continue;
            var planet = Instantiate(template, made.Ring)!.Get<QorPlanetIcon>()!;
            planet.Init(this, place, id, Tables.GetIntFromLabel("planet_datas", id, "open_flg"));
            planets.Add(planet);
        }
        Stand();
        foreach (var planet in planets)
        {
            planet.Wrap(!CanEnter(planet));
            planet.guardianObject.Alive()?.SetActive(planetWorldBossController.IsGuarded(planet.PlanetId));
        }
        DrawSignboards();
        Turn(NowIndex * Sector);
        ShowName();
    }

    /// <summary>The ring opens on this planet.</summary>
    public void PreprocessJumpingFromStageAll(int galaxyId, int planetId)
    {
        for (var place = 0; place < PlacesOnRing; place++)
            if (Tables.GetIntFromLabel("galaxy_datas", galaxyId, "planet_id_" + (place + 1)) == planetId)
                NowIndex = place;
    }

    internal QorPlanetIcon? Planet(int planetId) => planets.Find(planet => planet.PlanetId == planetId);

    internal void Tap(QorPlanetIcon planet)
    {
        if (!CanTurn)
            return;
        if (planet.Index != NowIndex)
            Settle(planet.Index * Sector, AfterTap);
        else if (planetWorldBossController.CheckLockPlanetIcon(planet.PlanetId, isDialog: true))
            sManager.sController.StartPlanetAreaSelect(planet.Index);
    }

    /// <summary>The name is hidden until the planet is unwrapped, with its ribbon.</summary>
    internal void HideName(QorPlanetIcon planet)
    {
        planet.newRenderer.SetActive(false);
        planetText.Text = "";
        Ribbon.SetActive(false);
    }

    internal IEnumerator Unwrap(QorPlanetIcon planet)
    {
        yield return planet.Unwrap(done =>
        {
            MoveBurst(planet);
            Burst.Play();
            if (done < 1)
            {
                QorSoundManager2.Instance.PlayAssetSe("P_SE_Draw_Cord_4", 1, 1);
                return;
            }
            QorSoundManager2.Instance.PlayAssetSe("P_SE_LevelUp", 1, 1);
            ShowName();
            planetTextScale.Play();
        });
        DrawSignboards();
    }

    /// <summary>For the finger of the lesson.</summary>
    internal Transform? SpotOfFirst() => planets.Count > 0 ? MoveBurst(planets[0]) : null;

    /// <summary>To the position at which the perspective camera shows the planet.</summary>
    Transform MoveBurst(QorPlanetIcon planet)
    {
        var (place, middle) = (Burst.Transform, planet.Transform.ToWorld(planet.MyCollider.Center));
        place.Position = middle with { Z = place.Position.Z };
        return place;
    }

    bool CanEnter(QorPlanetIcon planet) => planetWorldBossController.CheckLockPlanetIcon(planet.PlanetId, isDialog: false);

    void DrawSignboards()
    {
        foreach (var planet in planets)
            planet.newRenderer.SetActive(CanEnter(planet) && Rules.IsNewPlanet(planet.PlanetId));
    }

    /// <summary>Of the planet in front, and whether it can be entered.</summary>
    void ShowName()
    {
        QorPlanetIcon? planet = null;
        foreach (var one in planets)
            if (one.Index == NowIndex)
                planet = one;
        if (planet == null)
            return;
        var canEnter = CanEnter(planet);
        Ribbon.SetActive(true);
        planetText.Text = Tables.GetText(Tables.GetIntFromLabel("planet_datas", planet.PlanetId, "planet_name"));
        planetNote.Object.SetActive(!canEnter);
        foreach (var other in planets)
            other.SetSound(other != planet || canEnter);
    }

    void Stand()
    {
        screen = Held;
        night!.Stand(Lens);
        foreach (var planet in planets)
            planet.Look();
    }

    void Leave()
    {
        if (night.Alive() is { } old)
            Destroy(old.Object);
        night = null;
        planets.Clear();
    }

    protected override void LateStep()
    {
        if (night == null)
            return;
        if (!PlanetRoot.Object.Active)
            Leave();
        // While another screen is in front, the map with all its parts lies out of sight.
        else if (planets.Count > 0 && PlanetRoot.Position.Length() < Near && (screen != Held || night.Transform.Position.Length() > Near))
            Stand();
    }
}
