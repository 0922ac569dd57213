using System.Collections;

namespace Vantoria.Game.Screens.StageSelect;

/// <summary>Puts the party on the map: the princess, the player, the pet, and the companion that is away searching.</summary>
public partial class QorStageSelectModel : Component
{
    /// <summary>From here on a screen is long: the map needs no fitting.</summary>
    const float LongScreen = 1.5f;

    /// <summary>The heights for which the map is laid out.</summary>
    const float HeightH = 614, HeightV = 1024;

    /// <summary>The only companion that would hide its search.</summary>
    const int LargeSearcher = 2501004;

    static readonly Vector3 parked = new(-5000, -5000, 0);

    /// <summary>Where the princess, the player and the pet stand, seen from the stage.</summary>
    static readonly Vector3 princessPlace = new(65, 0, -350), petPlace = new(-40, 55, -250);

    static readonly Vector3 princessTurn = new(13, 160, 350), petTurn = new(12, 157, 0);

    const float PlayerDepth = -250;

    /// <summary>How a job's figure is shown; some face another way as soon as they stand.</summary>
    readonly record struct Pose(float Size, float Edge, Vector3 Turn, float X, float Y, bool TurnsWhenPlaced = false);

    static readonly Vector3 turnedWhenPlaced = new(0, 115, 0);

    static readonly Pose usual = new(80, 0.7f, new(12, 157, 0), 135, 55);

    static readonly Dictionary<int, Pose> poses = new()
    {
        [62] = usual with { Turn = new(0, 70, -12) },
        [607] = new(50, 0.7f, new(0, 130, 0), 155, 115),
        [609] = usual with { Turn = new(0, 130, 0) },
        [643] = usual with { Turn = new(0, 130, 0) },
        [615] = usual with { TurnsWhenPlaced = true },
        [616] = usual with { Turn = new(12, 120, 0) },
        [617] = usual with { Turn = new(0, 120, 0) },
        [618] = new(50, 0.7f, new(0, 130, 0), 135, 116),
        [662] = new(50, 0.7f, new(0, 130, 0), 135, 116),
        [644] = usual with { X = 195, TurnsWhenPlaced = true },
        [646] = new(75, 1, new(12, 145, 0), 135, 55),
        [654] = new(60, 0.7f, new(0, 130, 0), 155, 55),
        [900] = new(65, 1, new(12, 157, 0), 135, 95),
        [901] = new(70, 1, new(0, 130, 0), 135, 106),
        [902] = usual with { Y = 120 },
        [950] = new(62, 1, new(6, 120, 0), 135, 70),
    };

    public QorStageSelectManager sManager;

    /// <summary>Of the figures and of the space between them: on a map with close stages they must not hide the next.</summary>
    public float PartySize = 1;

    /// <summary>Whose figures were built last; 0 for none.</summary>
    internal int OldSupporterID, OldSearchSupporterID;

    static QorAvatarManager Figures => QorAvatarManager.Instance;

    static Pose PlayerPose => poses.GetValueOrDefault(User.GetJobID(), usual);

    /// <summary>Fits the map to the screen.</summary>
    public void UpdateStageModelSize()
    {
        var scenes = QorSceneManager.Instance;
        var upright = scenes.ScreenAcpect == SCREEN_ACPECT.VERTICAL;
        var scale = Rules.ScreenAcpect >= LongScreen
            ? upright ? sManager.V_Scale : sManager.H_Scale
            : scenes.uiRoot.ManualHeight / (upright ? HeightV : HeightH) * sManager.H_Scale;
        sManager.StageScale.Transform.LocalScale = new(scale);
        Figures.AdjustAllAvatarEdgeSize();
    }

    /// <param name="re">The party is the same: only its figures are taken anew.</param>
    public void CreateModel(bool re)
    {
        if (!re)
            QorBattleManager.Instance.LoadAllPlayerAndPrincess(false);
        sManager.Princess = Figures.GetAvatar("princess", true);
        sManager.Player = Figures.GetAvatar("player", true);
        sManager.princessSkill = sManager.Princess.Alive()?.GetBattleController();
        sManager.playerSkill = sManager.Player.Alive()?.GetBattleController();
        UpdateModel();
        StartRoutine(SetInstallationEquipParam());
    }

    public void UpdateModel()
    {
        if (sManager.Princess.Alive() is { } princess)
        {
            Park(princess);
            princess.SetScale(80 * PartySize, 80 * PartySize, PartySize);
            Rules.RotateObject(princess.Object, PrincessTurn());
        }
        if (sManager.Player.Alive() is { } player)
        {
            Park(player);
            player.Get<RigidBody>()?.IsKinematic = true;
            var pose = PlayerPose;
            player.SetScale(pose.Size * PartySize, pose.Size * PartySize, pose.Edge * PartySize);
            Rules.RotateObject(player.Object, pose.Turn);
        }
    }

    /// <summary>The party comes back from the land of a planet.</summary>
    internal void ReturnToIsles()
    {
        UpdateModel();
        if (sManager.Pet.Alive() is { } pet)
            PutOnMap(pet);
        SetStartStagePotition();
    }

    /// <summary>Out of sight until a stage is chosen, and a part of the map from now on.</summary>
    void Park(QorAvatar figure)
    {
        PutOnMap(figure);
        figure.Transform.LocalPosition = parked;
    }

    void PutOnMap(QorAvatar figure)
    {
        figure.Transform.SetParent(sManager.StageIconBase.Transform, keepWorld: false);
        // What it wears may still be loading.
        figure.SetRendererLayer((int)Layer.UI2D);
    }

    /// <summary>Great dresses stand as their table says.</summary>
    static Vector3 PrincessTurn()
    {
        var dress = User.UsePrincessAppearance ? User.PrincessAppearanceDress : User.GetPrincessItemId();
        if (!Rules.CheckItemRankIsOver9(dress) || !Tables.ContainsId("mst_expower_itemdatas", dress))
            return princessTurn;
        int Angle(string axis) => Tables.GetIntFromLabel("mst_expower_itemdatas", dress, "wrot_" + axis);
        var turn = new Vector3(Angle("x"), Angle("y"), Angle("z"));
        return turn is { X: >= 0, Y: >= 0, Z: >= 0 } ? turn : princessTurn;
    }

    IEnumerator SetInstallationEquipParam()
    {
        if (!IsStanding(0) && !IsStanding(1))
            yield break;
        while (sManager.Princess.Alive() is { } dressing && !dressing.CheckCompleteEquip())
            yield return null;
        if (sManager.Princess.Alive() is { } princess)
            foreach (var accessory in princess.GetAllBelow<QorAvatarNormalInstallationEquip>())
                accessory.WorldMapInitParam();

        static bool IsStanding(int index) => Tables.GetIntFromLabel("itemdatas", User.GetPrincessAcceItemId(index), "category")
            == (int)ItemCategory.PRINCESS_ACCSE_INST;
    }

    public IEnumerator CreatePetAvatar()
    {
        var supporter = User.GetSupporterItemId();
        if (supporter == OldSupporterID)
        {
            sManager.Pet.Alive()?.Object.SetActive(true);
            yield break;
        }
        DestoryPetAvata();
        OldSupporterID = supporter;
        if (supporter <= 0)
            yield break;
        yield return Figures.StartRoutine(Figures.CreatePetEmptyAvatar(Object, "pet", supporter, Vector3.Zero, Quaternion.Identity));
        sManager.Pet = Figures.GetAvatar("pet", true);
        if (sManager.Pet.Alive() is not { } pet)
            yield break;
        PutOnMap(pet);
        pet.SetScale(80 * PartySize, 80 * PartySize, 0.7f * PartySize);
        if (pet.GetBattleController() is QorPetBattleController { adjustRotateAtWorldMap: true } own)
            pet.Transform.LocalEuler = new(own.adjustAngle_x, own.adjustAngle_y, own.adjustAngle_z);
        else
            Rules.RotateObject(pet.Object, petTurn);
    }

    public void DestoryPetAvata()
    {
        if (sManager.Pet != null)
            Figures.DestroyAvatar("pet");
        sManager.Pet = null;
    }

    public IEnumerator CreateSearchPetAvatar()
    {
        var supporter = Run.SearchToken == -1 ? 0 : Run.SSD.SupporterID;
        if (supporter >= 1 && supporter == OldSearchSupporterID)
        {
            if (sManager.SearchPet.Alive() is { } same)
            {
                same.Object.SetActive(true);
                SetSearchPosition();
            }
            yield break;
        }
        if (sManager.SearchPet != null)
            DestorySearchPetAvata();
        OldSearchSupporterID = Math.Max(supporter, 0);
        if (supporter < 1)
            yield break;
        yield return Figures.StartRoutine(Figures.CreatePetEmptyAvatar(Object, "SearchPet", supporter, Vector3.Zero, Quaternion.Identity));
        sManager.SearchPet = Figures.GetAvatar("SearchPet", true);
        if (sManager.SearchPet.Alive() is not { } pet)
            yield break;
        PutOnMap(pet);
        // A tap asks how the search goes.
        pet.Object.Layer = (int)Layer.UI2D;
        pet.Object.Add<BoxCollider>();
        var taps = pet.Object.Add<ButtonMessage>();
        (taps.Target, taps.FunctionName) = (sManager.SearchSupporterController.Alive()?.Object, "TapSearchSupporter");
        var size = (supporter == LargeSearcher ? 64 : 80) * PartySize;
        pet.SetScale(size, size, 0.7f * PartySize);
        SetSearchPosition();
    }

    /// <summary>Lets the searching companion walk at its destination; a map without that place doesn't show it.</summary>
    public void SetSearchPosition()
    {
        if (sManager.SearchPet.Alive() is not { } pet)
            return;
        var controller = pet.GetBattleController() as QorPetBattleController;
        Rules.RotateObject(pet.Object, controller == null
            ? new(0, 180, 0)
            : new Vector3(controller.IdolAdjustAngle_x, controller.IdolAdjustAngle_y, controller.IdolAdjustAngle_z));
        if (sManager.SearchSupporterController.Alive() is { } walker
            && sManager.StageIconBaseScript.SearchPointDic.TryGetValue(Run.SSD.SearchDestination, out var point))
        {
            pet.Transform.LocalPosition = point.Transform.LocalPosition;
            walker.SetSearchSupporterData(point, controller);
            walker.TrySearchSupporterController();
        }
        else
        {
            DestorySearchPetAvata();
            sManager.SearchSupporterController.Alive()?.StopSearchSupporterController();
        }
    }

    public void DestorySearchPetAvata()
    {
        if (sManager.SearchPet != null)
            Figures.DestroyAvatar("SearchPet");
        sManager.SearchPet = null;
        sManager.SearchSupporterController.Alive()?.StopSearchSupproterAction();
    }

    public void PlayerEndSkill() => sManager.sBattle.PlayerEndSkill();
}
