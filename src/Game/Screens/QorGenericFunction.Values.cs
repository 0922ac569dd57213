/*
 * Declares helpers that take lists, numbers, texts and curve points as arguments, paired by
 * overloads for differing types. Each body throws NotImplementedException, so no list or
 * dictionary passed in is altered and no result comes back. The helpers don't call each other and
 * keep no state between calls.
 */
namespace Vantoria.Game.Screens;

public partial class QorGenericFunction
{
    /// <summary>
    /// The compile-time type of the first argument picks between this and the List overload. Data
    /// may be null by its annotation, while list is declared as non-null.
    /// </summary>
    public void SetArrayListForInt(JsonList list, int[]? Data) => throw new NotImplementedException();

    public void SetArrayListForInt(List<int> list, int[]? Data) => throw new NotImplementedException();

    public void SetArrayListForFloat(JsonList list, float[]? Data) => throw new NotImplementedException();

    public void SetArrayListForFloat(List<float> list, float[]? Data) => throw new NotImplementedException();

    public void SetArrayListForString(JsonList list, string[]? Data) => throw new NotImplementedException();

    public void SetArrayListForString(List<string> list, string[]? Data) => throw new NotImplementedException();

    /// <summary>
    /// Differs from the SetArrayListFor methods in direction: the list is the only input, and an
    /// array is the declared result.
    /// </summary>
    public int[] SetDataListForInt(JsonList list) => throw new NotImplementedException();

    public int[] SetDataListForInt(List<int> list) => throw new NotImplementedException();

    public float[] SetDataListForFloat(JsonList list) => throw new NotImplementedException();

    public float[] SetDataListForFloat(List<float> list) => throw new NotImplementedException();

    public string[] SetDataListForString(JsonList list) => throw new NotImplementedException();

    public string[] SetDataListForString(List<string> list) => throw new NotImplementedException();

    /// <summary>
    /// The values of the dictionary are lists, so one key can stand for several numbers.
    /// </summary>
    public void SetArrayListForIntToDictionary(int key, Dictionary<int, JsonList> dictionary, int[]? Data) => throw new NotImplementedException();

    public void SetBoolForIntToDictionary(int key, Dictionary<int, bool> dictionary, bool Data) => throw new NotImplementedException();

    public bool NGWordCheck(string text) => throw new NotImplementedException();

    public string CreateBannerKPIString(List<int> list) => throw new NotImplementedException();

    /// <summary>
    /// An int argument binds here as the exact match, and a long one to the overload below: 1500
    /// comes here, 1500L goes there.
    /// </summary>
    public string PutACommaInNumbers(int num) => throw new NotImplementedException();

    public string PutACommaInNumbers(long num) => throw new NotImplementedException();

    public double ToRoundDown(double dValue, int iDigits) => throw new NotImplementedException();

    public int QorIntParse(string str) => throw new NotImplementedException();

    /// <summary>
    /// Unlike the other text helpers here, this one accepts null by its annotation, yet declares a
    /// non-null result.
    /// </summary>
    public string NumericCharacterReferences(string? str) => throw new NotImplementedException();

    public List<Vector2> getBezierCurvePointList(Vector2 p0, Vector2 p1, Vector2 p2, Vector2 p3, int DIVIDE) => throw new NotImplementedException();

    /// <summary>
    /// Besides the point type, the extra z sets this overload apart, so a call with six arguments
    /// can only mean this one.
    /// </summary>
    public List<Vector3> getBezierCurvePointList(Vector3 p0, Vector3 p1, Vector3 p2, Vector3 p3, int DIVIDE, float z) =>
        throw new NotImplementedException();

    public float GetTwoPointDistance(Vector3 p1, Vector3 p2) => throw new NotImplementedException();
}
