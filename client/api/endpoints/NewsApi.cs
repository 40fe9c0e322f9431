using Quorvale.Api.Client;

namespace Quorvale.Api;

// News stories.
public partial class NewsApi(ApiClient? apiClient = null) : Endpoint(apiClient)
{
    public static void GetAllLiveNews(GetAllLiveNewsDelegate done, GetAllLiveNewsFailedDelegate? failed = null) =>
        Call<AllNewsResponse>(GET, "/news", done.Invoke, (failed ?? Ignore).Invoke, withToken: false);

    public static void GetAllNews(GetAllNewsDelegate done, GetAllNewsFailedDelegate? failed = null) =>
        Call<AllNewsResponse>(GET, "/news/all", done.Invoke, (failed ?? Ignore).Invoke);

    public static void GetLatestNewsForUser(GetLatestNewsForUserDelegate done, GetLatestNewsForUserFailedDelegate? failed = null) =>
        Call<News>(GET, "/user/news", done.Invoke, (failed ?? Ignore).Invoke);

    public static void GetSingleNewsStory(
        string? newsKey,
        GetSingleNewsStoryDelegate done,
        GetSingleNewsStoryFailedDelegate? failed = null
    ) => Call<News>(GET, $"/news/{newsKey}", done.Invoke, (failed ?? Ignore).Invoke);

    public static void Create(NewsUpdateData? newsUpdateData, CreateDelegate done, CreateFailedDelegate? failed = null) =>
        Call<SuccessResponse>(POST, "/news", done.Invoke, (failed ?? Ignore).Invoke, newsUpdateData);

    public static void Update(NewsUpdateData? newsUpdateData, string? newsKey, UpdateDelegate done, UpdateFailedDelegate? failed = null)
    {
        Require(newsUpdateData);
        Call<News>(POST, $"/news/{newsKey}", done.Invoke, (failed ?? Ignore).Invoke, newsUpdateData, withToken: false);
    }

    public static void Delete(string? newsKey, DeleteDelegate done, DeleteFailedDelegate? failed = null) =>
        Call<SuccessResponse>(POST, $"/news/{newsKey}/delete", done.Invoke, (failed ?? Ignore).Invoke);

    public static void AddImage(string? newsKey, Stream? fileToUpload, AddImageDelegate done, AddImageFailedDelegate? failed = null) =>
        Call<SuccessResponse>(POST, $"/news/{newsKey}/images/add", done.Invoke, (failed ?? Ignore).Invoke, fileToUpload);

    public static void RemoveImage(
        string? newsKey,
        string? imageName,
        RemoveImageDelegate done,
        RemoveImageFailedDelegate? failed = null
    ) => Call<SuccessResponse>(POST, $"/news/{newsKey}/images/{imageName}/remove", done.Invoke, (failed ?? Ignore).Invoke);
}
