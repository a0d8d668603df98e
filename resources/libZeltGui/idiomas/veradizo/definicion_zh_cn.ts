<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="zh_CN" sourcelanguage="en">
<context>
    <name>QObject</name>
    <message>
        <source>Field</source>
        <translation>字段</translation>
    </message>
    <message>
        <source>Text label</source>
        <translation>文本标签</translation>
    </message>
</context>
<context>
    <name>VERadizoConditionalFormat</name>
    <message>
        <source>Invalid tag or missing colon at line %1</source>
        <translation>第 %1 行的标记无效或缺少冒号</translation>
    </message>
    <message>
        <source>Error in script expression at line %1: %2</source>
        <translation>第 %1 行的脚本表达式有误：%2</translation>
    </message>
    <message>
        <source>Invalid tag: %1</source>
        <translation>无效的标记：%1</translation>
    </message>
</context>
<context>
    <name>VERadizoDataFormat</name>
    <message>
        <source>true</source>
        <translation>真</translation>
    </message>
    <message>
        <source>false</source>
        <translation>假</translation>
    </message>
</context>
<context>
    <name>VERadizoDataSourceRelation</name>
    <message>
        <source>Invalid child data source, &quot;%1&quot; parent id not found</source>
        <translation>子数据源无效，找不到父数据源“%1”</translation>
    </message>
    <message>
        <source>Could not open data source relation at data source %1</source>
        <translation>无法打开数据源 %1 的关联</translation>
    </message>
</context>
<context>
    <name>VERadizoEvaluator</name>
    <message>
        <source>Expression refers to itself: %1</source>
        <translation>表达式引用了自身：%1</translation>
    </message>
    <message>
        <source>File not found: &lt;i&gt;%1&lt;/i&gt;</source>
        <translation>找不到文件：&lt;i&gt;%1&lt;/i&gt;</translation>
    </message>
    <message>
        <source>A script of the report does not end.</source>
        <translation>报表中的某个脚本无法结束。</translation>
    </message>
    <message>
        <source>The result of a script keeps producing scripts.</source>
        <translation>脚本的结果不断产生新的脚本。</translation>
    </message>
</context>
<context>
    <name>VERadizoHttpClient</name>
    <message>
        <source>Download canceled.</source>
        <translation>下载已取消。</translation>
    </message>
    <message>
        <source>Download failed: %1.</source>
        <translation>下载失败：%1。</translation>
    </message>
    <message>
        <source>redirection to %1 refused</source>
        <translation>已拒绝重定向到 %1</translation>
    </message>
    <message>
        <source>Authentication required: %1 at %2</source>
        <translation>需要身份验证：%2 上的 %1</translation>
    </message>
</context>
<context>
    <name>VERadizoImageItem</name>
    <message>
        <source>IMAGE (%1)</source>
        <translation>图像（%1）</translation>
    </message>
</context>
<context>
    <name>VERadizoItemModelDataSource</name>
    <message>
        <source>Item model not found. Data source ID: %1 Model ID: %2</source>
        <translation>找不到数据模型。数据源 ID：%1 模型 ID：%2</translation>
    </message>
</context>
<context>
    <name>VERadizoPageOption</name>
    <message>
        <source>Untitled</source>
        <translation>未命名</translation>
    </message>
</context>
<context>
    <name>VERadizoSQLDataSource</name>
    <message>
        <source>Not a valid SQL statement: %1</source>
        <translation>无效的 SQL 语句：%1</translation>
    </message>
    <message>
        <source>Database is not connected or invalid in &quot;%1&quot; data source.</source>
        <translation>数据源“%1”的数据库未连接或无效。</translation>
    </message>
    <message>
        <source>Database connection ID %1 is already used.</source>
        <translation>数据库连接 ID %1 已被使用。</translation>
    </message>
    <message>
        <source>Could not load database driver: %1</source>
        <translation>无法加载数据库驱动程序：%1</translation>
    </message>
</context>
<context>
    <name>VERadizoSection</name>
    <message>
        <source>Page header</source>
        <translation>页眉</translation>
    </message>
    <message>
        <source>Page footer</source>
        <translation>页脚</translation>
    </message>
    <message>
        <source>Group header [%1.%2]</source>
        <translation>分组页眉 [%1.%2]</translation>
    </message>
    <message>
        <source>Group header</source>
        <translation>分组页眉</translation>
    </message>
    <message>
        <source>Group footer [%1.%2]</source>
        <translation>分组页脚 [%1.%2]</translation>
    </message>
    <message>
        <source>Group footer</source>
        <translation>分组页脚</translation>
    </message>
    <message>
        <source>Detail [%1]</source>
        <translation>明细 [%1]</translation>
    </message>
    <message>
        <source>Report header</source>
        <translation>报表页眉</translation>
    </message>
    <message>
        <source>Report footer</source>
        <translation>报表页脚</translation>
    </message>
    <message>
        <source>Custom section</source>
        <translation>自定义区段</translation>
    </message>
</context>
<context>
    <name>VERadizoSource</name>
    <message>
        <source>Report definition XML string is undefined.</source>
        <translation>未指定报表定义的 XML 文本。</translation>
    </message>
    <message>
        <source>Parse error in file %1 at line %2, column %3:
%4</source>
        <translation>解析文件 %1 时在第 %2 行第 %3 列出错：
%4</translation>
    </message>
    <message>
        <source>Cannot open file %1</source>
        <translation>无法打开文件 %1</translation>
    </message>
    <message>
        <source>Report load sql query is undefined.</source>
        <translation>未指定加载报表的 SQL 查询。</translation>
    </message>
    <message>
        <source>No report definition found!</source>
        <translation>找不到报表定义！</translation>
    </message>
    <message>
        <source>Report definition is empty!</source>
        <translation>报表定义为空！</translation>
    </message>
    <message>
        <source>Cannot write file %1:
%2.</source>
        <translation>无法写入文件 %1：
%2。</translation>
    </message>
    <message>
        <source>Report save sql query is undefined.</source>
        <translation>未指定保存报表的 SQL 查询。</translation>
    </message>
    <message>
        <source>Database is not connected.</source>
        <translation>数据库未连接。</translation>
    </message>
</context>
<context>
    <name>VERadizoStringListDataSource</name>
    <message>
        <source>No StringList added to datasource</source>
        <translation>数据源没有字符串列表</translation>
    </message>
</context>
<context>
    <name>VERadizoTextDataSource</name>
    <message>
        <source>Cannot open file %1</source>
        <translation>无法打开文件 %1</translation>
    </message>
</context>
<context>
    <name>VERadizoTextItem</name>
    <message>
        <source>Text data column (%1)</source>
        <translation>文本数据列（%1）</translation>
    </message>
    <message>
        <source>File (%1)</source>
        <translation>文件（%1）</translation>
    </message>
    <message>
        <source>File name column (%1)</source>
        <translation>文件名列（%1）</translation>
    </message>
    <message>
        <source>Parameter (%1)</source>
        <translation>参数（%1）</translation>
    </message>
    <message>
        <source>URL (%1)</source>
        <translation>URL（%1）</translation>
    </message>
    <message>
        <source>URL column (%1)</source>
        <translation>URL 列（%1）</translation>
    </message>
    <message>
        <source>Custom QTextDocument from report-&gt;document()</source>
        <translation>来自 report-&gt;document() 的自定义 QTextDocument</translation>
    </message>
    <message>
        <source>Html text</source>
        <translation>HTML 文本</translation>
    </message>
</context>
<context>
    <name>VERadizoXMLDataSource</name>
    <message>
        <source>Cannot open file %1</source>
        <translation>无法打开文件 %1</translation>
    </message>
</context>
<context>
    <name>VERadizoXMLDefReader</name>
    <message>
        <source>Invalid datasource type: %1</source>
        <translation>无效的数据源类型：%1</translation>
    </message>
</context>
<context>
    <name>VERadizoXMLReader</name>
    <message>
        <source>Uncompatible %1 file version.</source>
        <translation>不兼容的 %1 文件版本。</translation>
    </message>
</context>
</TS>
