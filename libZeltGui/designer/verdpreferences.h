#pragma once
#include <QString>

class QSettings;

// The designer's preferences. The settings store each field under its own name. The values here are valid before read(),
// which has other defaults for missing keys.
class VERDPreferences
{
public:
    void read(QSettings const &settings);
    void write(QSettings &settings) const;

    QString reportdir;
    QString pdfdir;
    QString svgdir;
    QString outputdir;
    QString templatedir;
    QString zintdir;
    QString defaultfontfamily;
    int defaultfontpointsize = 10;
    bool gridvisible = false;
    bool snaptogrid = false;
    int gridX = 6;                                      // scene pixels
    int gridY = 6;
    bool showmaximized = false;                         // shows documents maximized
    int filecounter = 1;                                // number for the proposed names of output files
    bool noPrinterDialog = false;
    QString defaultPrinterName;
    int printerResolution = 0;                          // 0: high, 1: like the screen
    int printerDPI = -1;                                // 0 or less: automatic
    bool bpa = false;                                   // old passwords in the settings are in Base64
    int htmlOutputStrategy = 0;                         // 0: one table, 1: several tables
    QString htmlOutputCssFile;
    QString defaultFieldText;
    QString customSettings;                             // lines of key=value
    int defaultFieldWidth = 0;                          // scene pixels; 0: default
    int defaultFieldHeight = 0;
};

// An SQL connection of the designer.
struct VERDConnection {
    int driver = 0;                                     // place in the list of the connection dialog
    int port = 0;                                       // 0: default port of the driver
    QString name;                                       // also the connection name for QSqlDatabase
    QString host;
    QString db;
    QString user;
    QString pwd;
    QString options;
};
