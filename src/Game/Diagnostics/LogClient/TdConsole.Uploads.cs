using System.Collections;
using System.Globalization;
using System.Security.Cryptography;

namespace Vantoria.Game.Diagnostics.LogClient;

// Uploads to the store: signed requests, and files for reports that couldn't be sent.
public partial class TdConsole
{
    const string SignedHeaders = "host;x-amz-content-sha256;x-amz-date", Service = "s3";

    /// <summary>Beside the one that is being written.</summary>
    const int MostRetryFiles = 19;

    /// <summary>Number of dropped reports, and of those sent since the last message about it.</summary>
    int sendLostCount, sendSuccessCount;
    bool onRetry;

    static string LostCountFile => App.TemporaryFolder + "lostCount.bin";

    static string keygen(TdElementConsole info, string fname)
    {
        var key = $"/{info["product"]}/{info["tablename"]}/rel/{info["ocode"]}_{info["bcode"]}_{info["time"]}/{fname}";
        // The first letters spread the objects over the store.
        return Convert.ToHexStringLower(MD5.HashData(Encoding.UTF8.GetBytes(key)))[..4] + key;
    }

    /// <summary>Signature, version 4, for one object that is put into the store.</summary>
    static Dictionary<string, string> makeS3Headers(string path, byte[] payload, DateTime now)
    {
        var (amzDate, dateStamp) = (now.ToString("yyyyMMdd'T'HHmmss'Z'", CultureInfo.InvariantCulture),
            now.ToString("yyyyMMdd", CultureInfo.InvariantCulture));
        var payloadHash = HexEncode(SHA256.HashData(payload));
        var headers = $"host:{awsConfig.host}\nx-amz-content-sha256:{payloadHash}\nx-amz-date:{amzDate}\n";
        var request = $"PUT\n{new Uri(awsConfig.url + path).AbsolutePath}\n\n{headers}\n{SignedHeaders}\n{payloadHash}";
        var scope = $"{dateStamp}/{awsConfig.region}/{Service}/aws4_request";
        var toSign = $"AWS4-HMAC-SHA256\n{amzDate}\n{scope}\n{HexEncode(SHA256.HashData(ToBytes(request)))}";
        var signature = HexEncode(HmacSHA256(toSign, getSignatureKey(awsConfig.secret_key, dateStamp, awsConfig.region, Service)));
        return new()
        {
            ["x-amz-content-sha256"] = payloadHash,
            ["x-amz-date"] = amzDate,
            ["Authorization"] = $"AWS4-HMAC-SHA256 Credential={awsConfig.access_key}/{scope}, SignedHeaders={SignedHeaders}, Signature={signature}",
        };
    }

    void sendS3(string path, string output) => sendS3(path, ToBytes(output));

    void sendS3(string path, byte[] output) => StartRoutine(putS3(path, output));

    IEnumerator putS3(string path, byte[] payload)
    {
        using var request = Put(path, payload);
        yield return request;
        if (request.Status == 200)
        {
            if (!onRetry && getRetryFiles().Length > 0)
                yield return S3retry();
            sendSuccessCount++;
            yield break;
        }
        // As warnings: an error would be reported, and so on for ever.
        if (request.Status > 299)
            Log.Warn($"Status Code: {request.Status}\nError: {request.Error}\n"
                + string.Concat(request.Headers.Select(header => $"{header.Key}[{header.Value}]\n")) + request.Text);
        S3WriteRetryFile(path, payload);
    }

    /// <summary>Sends failed reports first once the store answers again.</summary>
    IEnumerator S3retry()
    {
        onRetry = true;
        yield return sendLostS3();
        foreach (var file in getRetryFiles())
        {
            if (ReadRetryFile(file) is not var (path, payload))
                continue;
            using var request = Put(path, payload);
            yield return request;
            if (request.Status == 200)
                File.Delete(file);
        }
        onRetry = false;
    }

    IEnumerator sendLostS3()
    {
        if (sendLostCount == 0)
            yield break;
        var time = Clock.Unix;
        var record = new TdElementConsole();
        record.Add("Log", null, null, time);
        record["datamode"] = "lost";
        record["time"] = time;
        record["product"] = awsConfig.product;
        record["tablename"] = "client_lost_data";
        (record["log_file"], record["image_file"], record["bin_file"]) = (0, 0, 0);
        record["meta0"] = "lostRecored";
        record["lostCount"] = sendLostCount;
        var (body, path) = (ToBytes(record.ToJson() + "\n"), keygen(record, "lost"));
        Log.Write($"send exec {body.Length}bytes to {path}");
        using var request = Put(path, body);
        yield return request;
        if (request.Status != 200)
            yield break;
        Log.Write($"send lost record {sendLostCount}/{sendSuccessCount}");
        addLostCount(-1);
        sendSuccessCount = 0;
    }

    static WebRequest Put(string path, byte[] payload)
    {
        var request = WebRequest.Put(awsConfig.url + path, payload);
        foreach (var (name, value) in makeS3Headers(path, payload, Clock.Utc))
            request.SetHeader(name, value);
        return request.Send();
    }

    static string[] getRetryFiles()
    {
        var files = Directory.GetFiles(App.TemporaryFolder, "hesk*.txt");
        // The names contain the time, so this sorts by age.
        Array.Sort(files, string.CompareOrdinal);
        return files;
    }

    void S3WriteRetryFile(string path, byte[] payload)
    {
        try
        {
            var files = getRetryFiles();
            for (var i = 0; i < files.Length - MostRetryFiles; i++)
            {
                File.Delete(files[i]);
                addLostCount(1);
            }
            // Several objects of a record fail in the same moment.
            var name = (long)(Clock.Utc - DateTime.UnixEpoch).TotalMilliseconds;
            string file;
            while (File.Exists(file = $"{App.TemporaryFolder}/hesk{name:X}.txt"))
                name++;
            Log.Write($"save retry file {file} path[{path}]");
            File.WriteAllBytes(file, [.. Encoding.ASCII.GetBytes(path), (byte)'\n', .. payload]);
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            Log.Warn($"A report is lost: {fault.Message}");
        }
    }

    /// <summary>The first line is the path.</summary>
    static (string Path, byte[] Payload)? ReadRetryFile(string file)
    {
        try
        {
            var bytes = File.ReadAllBytes(file);
            var end = Array.IndexOf(bytes, (byte)'\n');
            return end < 0 ? null : (Encoding.ASCII.GetString(bytes, 0, end), bytes[(end + 1)..]);
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            return null;
        }
    }

    /// <summary>0 reads the count of the last run, less than 0 clears it.</summary>
    int addLostCount(int delta)
    {
        try
        {
            if (delta == 0)
            {
                if (File.Exists(LostCountFile) && int.TryParse(File.ReadAllText(LostCountFile), out var count))
                    Log.Write($"read lostlog {sendLostCount = count}");
            }
            else if (delta < 0)
            {
                File.Delete(LostCountFile);
                sendLostCount = 0;
            }
            else
                File.WriteAllText(LostCountFile, $"{sendLostCount += delta}\n");
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            Log.Warn($"The number of lost reports is not kept: {fault.Message}");
        }
        return sendLostCount;
    }

    /// <summary>The files contain data of a player who has withdrawn consent.</summary>
    static void ForgetFiles()
    {
        try
        {
            foreach (var file in getRetryFiles())
                File.Delete(file);
            File.Delete(LostCountFile);
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            Log.Warn($"Old reports stay: {fault.Message}");
        }
    }

    static byte[] getSignatureKey(string key, string dateStamp, string regionName, string serviceName) =>
        HmacSHA256("aws4_request", HmacSHA256(serviceName, HmacSHA256(regionName, HmacSHA256(dateStamp, ToBytes("AWS4" + key)))));

    static byte[] HmacSHA256(string data, byte[] key) => HMACSHA256.HashData(key, ToBytes(data));

    static byte[] ToBytes(string text) => Encoding.UTF8.GetBytes(text);

    static string HexEncode(byte[] bytes) => Convert.ToHexStringLower(bytes);

    /// <summary>The store that developers have named; without one nothing leaves the machine.</summary>
    public static class awsConfig
    {
        public const string region = "ap-northeast-1", tableName = "client_console_info", product = "vantoria";

        /// <summary>Given with the program's surroundings; never logged.</summary>
        public static string access_key { get; private set; } = "";

        /// <inheritdoc cref="access_key"/>
        public static string secret_key { get; private set; } = "";

        public static string host { get; private set; } = "";

        /// <summary>With a slash at its end; empty when nothing is reported.</summary>
        public static string url { get; private set; } = "";

        /// <param name="store">An address, or a folder of this machine; null for none.</param>
        public static void Set(Uri? store, string access = "", string secret = "")
        {
            url = store == null ? "" : store.AbsoluteUri.TrimEnd('/') + "/";
            (host, access_key, secret_key) = (store?.Authority ?? "", access, secret);
        }
    }
}
