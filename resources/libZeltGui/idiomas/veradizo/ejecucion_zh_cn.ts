<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="zh_CN" sourcelanguage="en">
<context>
    <name>VERadizo</name>
    <message>
        <source>Report is running (page %1)...</source>
        <translation>正在运行报表（第 %1 页）...</translation>
    </message>
    <message>
        <source>Opening data source: %1</source>
        <translation>正在打开数据源：%1</translation>
    </message>
    <message>
        <source>Data source opened: %1</source>
        <translation>数据源已打开：%1</translation>
    </message>
    <message>
        <source>No report output defined.</source>
        <translation>未定义报表输出。</translation>
    </message>
    <message>
        <source>Parameter %1 cannot be asked for in the background.</source>
        <translation>无法在后台询问参数 %1。</translation>
    </message>
    <message>
        <source>Get parameter</source>
        <translation>输入参数</translation>
    </message>
    <message>
        <source>Parameter %1 input is cancelled by the user.</source>
        <translation>用户取消了参数 %1 的输入。</translation>
    </message>
    <message>
        <source>Cannot open file %1</source>
        <translation>无法打开文件 %1</translation>
    </message>
    <message>
        <source>File is not writable: %1</source>
        <translation>文件不可写：%1</translation>
    </message>
</context>
<context>
    <name>VERadizoDirector</name>
    <message>
        <source>Cannot open datasource &quot;%1&quot;
Error: %2</source>
        <translation>无法打开数据源“%1”
错误：%2</translation>
    </message>
    <message>
        <source>Invalid section size: %1</source>
        <translation>区段大小无效：%1</translation>
    </message>
    <message>
        <source>Report process cancelled.</source>
        <translation>报表处理已取消。</translation>
    </message>
    <message>
        <source>Report header is too large.</source>
        <translation>报表页眉过大。</translation>
    </message>
    <message>
        <source>Report footer is too large.</source>
        <translation>报表页脚过大。</translation>
    </message>
    <message>
        <source>The report has no detail section.</source>
        <translation>报表没有明细区段。</translation>
    </message>
    <message>
        <source>The current report does not support this output type.</source>
        <translation>当前报表不支持此输出类型。</translation>
    </message>
    <message>
        <source>No datasource is defined.</source>
        <translation>未定义数据源。</translation>
    </message>
    <message>
        <source>Labels need at least one row and one column.</source>
        <translation>标签至少需要一行和一列。</translation>
    </message>
    <message>
        <source>Detail section is too large.</source>
        <translation>明细区段过大。</translation>
    </message>
    <message>
        <source>The report has more than %1 pages.</source>
        <translation>报表超过 %1 页。</translation>
    </message>
    <message>
        <source>Page header is too large.</source>
        <translation>页眉过大。</translation>
    </message>
    <message>
        <source>Page footer is too large.</source>
        <translation>页脚过大。</translation>
    </message>
    <message>
        <source>Invalid group column or expression: %1
Group ID: %2
Value: %3</source>
        <translation>分组列或表达式无效：%1
分组 ID：%2
值：%3</translation>
    </message>
    <message>
        <source>Variable error in %1</source>
        <translation>变量 %1 出错</translation>
    </message>
    <message>
        <source>Data not found in datasource: %1</source>
        <translation>数据源中没有数据：%1</translation>
    </message>
    <message>
        <source>Too much processed data records. Endless loop is probably happening.</source>
        <translation>处理的记录过多，可能出现了死循环。</translation>
    </message>
    <message>
        <source>Cross-Tab item is unsupported in zones.</source>
        <translation>区域中不支持交叉表。</translation>
    </message>
    <message>
        <source>The datasource &quot;%1&quot; of the detail &quot;%2&quot; does not exist.</source>
        <translation>明细“%2”的数据源“%1”不存在。</translation>
    </message>
</context>
<context>
    <name>VERadizoImageOutput</name>
    <message>
        <source>There is no picture of that size and format</source>
        <translation>无法创建该大小和格式的图像</translation>
    </message>
    <message>
        <source>The report is longer than %1 pixels</source>
        <translation>报表长度超过 %1 像素</translation>
    </message>
    <message>
        <source>Unsupported image format</source>
        <translation>不支持的图像格式</translation>
    </message>
</context>
<context>
    <name>VERadizoOutput</name>
    <message>
        <source>Cannot write file %1:
%2.</source>
        <translation>无法写入文件 %1：
%2。</translation>
    </message>
    <message>
        <source>No file name specified</source>
        <translation>未指定文件名</translation>
    </message>
</context>
<context>
    <name>VERadizoPrinterOutput</name>
    <message>
        <source>No temporary file could be made</source>
        <translation>无法创建临时文件</translation>
    </message>
    <message>
        <source>No printer is installed.</source>
        <translation>未安装打印机。</translation>
    </message>
    <message>
        <source>Printer %1 is not available.</source>
        <translation>打印机 %1 不可用。</translation>
    </message>
    <message>
        <source>A report that runs in the background cannot open a window.</source>
        <translation>在后台运行的报表无法打开窗口。</translation>
    </message>
</context>
<context>
    <name>VERadizoTextOutput</name>
    <message>
        <source>Invalid text output template.</source>
        <translation>文本输出模板无效。</translation>
    </message>
</context>
</TS>
