#pragma once

// Types used by VERadizo and by report definitions. VERadizo derives from this struct, so callers write VERadizo::Label.
struct VERadizoTypes {
    enum ReportType : int { Report, TextDocument, Label };
    enum LabelDirection : int { Horizontal, Vertical };

    static constexpr char const *engineName = "VERadizo";        // also the root element of report files
    static constexpr char const *engineVersion = "2.20.1";
    static constexpr char const *copyrightNotice = "Copyright (C) Korlan";
};
