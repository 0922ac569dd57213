namespace Vantoria.Game.Data.SharedRules;

// The frontier: galaxies of planets. The ids of its stages tell where they lie.
public partial class QorGenericFunction
{
    const string Planets = "planet_datas";
    const int FirstPlanet = 300101;

    public bool IsPlanetStage(int stageID) => stageID is >= 200_000 and < 300_000;

    public bool CheckOpenFrontierLevel() => User.GetLevel() >= NumbersInText.Parse(Tables.GetText(800002076));

    public void StageIDToGalaxyAndPlanetIndex(int stageId, out int galaxyId, out int planetIndex)
    {
        Span<char> digits = stackalloc char[11];
        stageId.TryFormat(digits, out var length);
        (galaxyId, planetIndex) = length > 5 ? (NumbersInText.Parse(digits[1..4]), NumbersInText.Parse(digits[4..6])) : (0, 0);
    }

    public int GetPlanetIdFromStageId(int stageId)
    {
        Span<char> digits = stackalloc char[11];
        stageId.TryFormat(digits, out var length);
        return length < 4 ? 0 : 300_100 + 100 * NumbersInText.Parse(digits[1..2]) + NumbersInText.Parse(digits[2..3]);
    }

    /// <summary>The planet whose bonus stage begins with the same three digits; -1 for none.</summary>
    public int GetPlanetId(int stageID)
    {
        if (Tables.GetTableData(Planets) is { } planets)
            for (var row = 0; row < planets.dataCount; row++)
                if (FirstThreeDigits(planets.GetIntFromIndex(row, "bonus_stage_id")) is >= 100 and var first && first == FirstThreeDigits(stageID))
                    return planets.GetIntFromIndex(row, "planet_id");
        return -1;
    }

    /// <summary>The player has not landed there yet. Another device of his knows it only by what he has won there; guardians are beaten before.</summary>
    internal bool IsNewPlanet(int planet) => !User.GetChallengedStageIDList(planet) && User.StageDataList?.Values.Any(stage => stage.OpenRank > 1
        && IsPlanetStage(stage.StageID) && GetPlanetIdFromStageId(stage.StageID) == planet && !IsGuardianStage(stage.StageID)) != true;

    /// <summary>Who is beaten there lets go of a planet.</summary>
    public bool IsGuardianStage(int stageID)
    {
        if (stageID > 0 && Tables.GetTableData(Planets) is { } planets)
            for (var row = 0; row < planets.dataCount; row++)
                if (planets.GetIntFromIndex(row, "open_boss_stage_id") == stageID)
                    return true;
        return false;
    }

    /// <summary>Whether the boss of a planet can be fought.</summary>
    public bool CheckClearSSSOpenBossStage(int id)
    {
        if (id == FirstPlanet)
            return true;
        if (PlanetValue(id, "open_flg") == 0 || User.GetStageClearData(PlanetValue(id, "open_boss_stage_id")) is null or { OpenRank: 1 })
            return false;
        return User.GetStageClearData(PlanetValue(id, "previous_boss_stage_id")) is { OpenRank: > 1 };
    }

    /// <summary>Plays the music of the map, or that of a special accessory that the princess wears.</summary>
    public void ChangeWorldMapBGM(bool _force, int[]? itemID, bool _super)
    {
        var music = Run.WorldMapDrawType switch
        {
            DRAW_MAP_TYPE.P_AREA_SELECT => "P_FrontierBgm_Area",
            DRAW_MAP_TYPE.UNIVERSE => "P_Galaxy_Area",
            _ => "P_BGM_MapSelect",
        };
        if (QorSpecialItemBGMManager.Instance is { } special)
            special.StartScpecialItemBGM(music, _force && (_super || !special.CheckOnlyEquipSpecialBGMItem(itemID)), itemID);
        else
            QorSoundManager2.Instance.PlayAssetBgm(music, 0.5f);
    }

    static int PlanetValue(int planet, string column) => Tables.GetIntFromLabel(Planets, planet, column);

    static int FirstThreeDigits(int id)
    {
        while (id > 999)
            id /= 10;
        return id;
    }
}
