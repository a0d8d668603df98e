<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<!-- Replaces source texts that are misspelt or badly worded, or that use the same Alt key as a neighbour. Edited by hand. -->
<TS version="2.1" language="en" sourcelanguage="en">
<context>
    <name>VERadizoDataFormat</name>
    <message>
        <source>true</source>
        <translation>Yes</translation>
    </message>
    <message>
        <source>false</source>
        <translation>No</translation>
    </message>
</context>
<context>
    <name>VERadizoHttpClient</name>
    <message>
        <source>Download canceled.</source>
        <translation>Download canceled.</translation>
    </message>
</context>
<context>
    <name>VERadizoXMLReader</name>
    <message>
        <source>Uncompatible %1 file version.</source>
        <translation>Incompatible %1 file version.</translation>
    </message>
</context>
<context>
    <name>VERDConnectionDialog</name>
    <message>
        <source>Are you sure to remove SQL connection %1?</source>
        <translation>Remove SQL connection %1?</translation>
    </message>
</context>
<context>
    <name>VERDDataSourceDialog</name>
    <message>
        <source>Are you sure to remove datasource %1?</source>
        <translation>Remove datasource %1?</translation>
    </message>
    <message>
        <source>Connection succeded!</source>
        <translation>The connection works.</translation>
    </message>
</context>
<context>
    <name>VERDDataSourceDialogUI</name>
    <message>
        <source>Begining of the report</source>
        <translation>Beginning of the report</translation>
    </message>
    <message>
        <source>When group change</source>
        <translation>When a group changes</translation>
    </message>
</context>
<context>
    <name>VERDDetailDialog</name>
    <message>
        <source>Are you sure to remove an already existed detail section:
%1?</source>
        <translation>Remove this detail section, which exists already?
%1</translation>
    </message>
</context>
<context>
    <name>VERDGroupDialog</name>
    <message>
        <source>Are you sure to remove group(s):%1?</source>
        <translation>Remove these groups?%1</translation>
    </message>
</context>
<context>
    <name>VERDPageDialog</name>
    <message>
        <source>In label mode the headers and footers are not allowed sections.</source>
        <translation>A report of labels cannot have headers or footers.</translation>
    </message>
</context>
<context>
    <name>VERDPageDialogUI</name>
    <message>
        <source>Multi language role if missing translation</source>
        <translation>When a translation is missing</translation>
    </message>
</context>
<context>
    <name>VERDPreferencesDialogUI</name>
    <message>
        <source>Sections build from one table</source>
        <translation>Sections make up one table</translation>
    </message>
    <message>
        <source>Sections build from multiple tables</source>
        <translation>Sections make up several tables</translation>
    </message>
</context>
<context>
    <name>VERDFieldPropDialogUI</name>
    <message>
        <source>Number formating</source>
        <translation>Number formatting</translation>
    </message>
</context>
<context>
    <name>VERDFillPatternCombo</name>
    <message>
        <source>Concial gradient</source>
        <translation>Conical gradient</translation>
    </message>
</context>
<context>
    <name>VERDScriptDialog</name>
    <message>
        <source>Are you sure to remove script %1?</source>
        <translation>Remove script %1?</translation>
    </message>
</context>
<context>
    <name>VERDBaseWindow</name>
    <message>
        <source>&amp;Open from database...</source>
        <translation>Open from &amp;database...</translation>
    </message>
</context>
<context>
    <name>VERDMainWindow</name>
    <message>
        <source>Cannot open report recently from database</source>
        <translation>A report from a database cannot be opened from the recent files</translation>
    </message>
</context>
<context>
    <name>VERadizo</name>
    <message>
        <source>Parameter %1 input is cancelled by the user.</source>
        <translation>The user canceled the input of parameter %1.</translation>
    </message>
</context>
<context>
    <name>VERadizoDirector</name>
    <message>
        <source>Too much processed data records. Endless loop is probably happening.</source>
        <translation>Too many records have been processed. This is probably an endless loop.</translation>
    </message>
</context>
<context>
    <name>VERadizoPreviewWindow</name>
    <message>
        <source>Continous</source>
        <translation>Continuous</translation>
    </message>
    <message>
        <source>Continous mode</source>
        <translation>Continuous mode</translation>
    </message>
</context>
<context>
    <name>QObject</name>
    <message>
        <source>Customer Identifical Number</source>
        <translation>Customer identification number</translation>
    </message>
</context>
<context>
    <name>VERDTestDataWindow</name>
    <message>
        <source>An error occured while opening %1.</source>
        <translation>An error occurred while opening %1.</translation>
    </message>
    <message>
        <source>Are you sure to remove test data %1?</source>
        <translation>Remove test data %1?</translation>
    </message>
</context>
</TS>
