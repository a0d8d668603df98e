<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="zh_CN" sourcelanguage="en">
<context>
    <name>QObject</name>
    <message>
        <source>CustomerID</source>
        <translation>CustomerID</translation>
    </message>
    <message>
        <source>Customer Identifical Number</source>
        <translation>客户编号</translation>
    </message>
    <message>
        <source>CompanyName</source>
        <translation>CompanyName</translation>
    </message>
    <message>
        <source>Company&apos;s Name</source>
        <translation>公司名称</translation>
    </message>
    <message>
        <source>ContactName</source>
        <translation>ContactName</translation>
    </message>
    <message>
        <source>Contact&apos;s Name</source>
        <translation>联系人姓名</translation>
    </message>
    <message>
        <source>ContactTitle</source>
        <translation>ContactTitle</translation>
    </message>
    <message>
        <source>Title of contact</source>
        <translation>联系人职务</translation>
    </message>
    <message>
        <source>Address</source>
        <translation>Address</translation>
    </message>
    <message>
        <source>Company&apos;s Address</source>
        <translation>公司地址</translation>
    </message>
    <message>
        <source>The file is not an %1 version 1.0 test data file.</source>
        <translation>该文件不是 %1 1.0 版的测试数据文件。</translation>
    </message>
</context>
<context>
    <name>VERDGraphItemTestDialog</name>
    <message>
        <source>Dialog</source>
        <translation>对话框</translation>
    </message>
    <message>
        <source>Basic options</source>
        <translation>基本选项</translation>
    </message>
    <message>
        <source>String:</source>
        <translation>字符串：</translation>
    </message>
    <message>
        <source>Integer:</source>
        <translation>整数：</translation>
    </message>
    <message>
        <source>Double:</source>
        <translation>小数：</translation>
    </message>
    <message>
        <source>Date:</source>
        <translation>日期：</translation>
    </message>
    <message>
        <source>Datetime:</source>
        <translation>日期时间：</translation>
    </message>
    <message>
        <source>Time:</source>
        <translation>时间：</translation>
    </message>
    <message>
        <source>Checkbox</source>
        <translation>复选框</translation>
    </message>
    <message>
        <source>RadioButton1</source>
        <translation>单选按钮 1</translation>
    </message>
    <message>
        <source>RadioButton2</source>
        <translation>单选按钮 2</translation>
    </message>
    <message>
        <source>Combobox:</source>
        <translation>下拉列表：</translation>
    </message>
    <message>
        <source>Cherry</source>
        <translation>樱桃</translation>
    </message>
    <message>
        <source>Apple</source>
        <translation>苹果</translation>
    </message>
    <message>
        <source>Banana</source>
        <translation>香蕉</translation>
    </message>
    <message>
        <source>Orange</source>
        <translation>橙子</translation>
    </message>
    <message>
        <source>Grapefruit</source>
        <translation>葡萄柚</translation>
    </message>
    <message>
        <source>Strawberry</source>
        <translation>草莓</translation>
    </message>
    <message>
        <source>Dial:</source>
        <translation>旋钮：</translation>
    </message>
    <message>
        <source>Slider:</source>
        <translation>滑块：</translation>
    </message>
    <message>
        <source>Slider 2:</source>
        <translation>滑块 2：</translation>
    </message>
    <message>
        <source>Description</source>
        <translation>描述</translation>
    </message>
    <message>
        <source>Graph</source>
        <translation>图表</translation>
    </message>
    <message>
        <source>Number of columns:</source>
        <translation>列数：</translation>
    </message>
    <message>
        <source>Color1:</source>
        <translation>颜色 1：</translation>
    </message>
    <message>
        <source>Color2:</source>
        <translation>颜色 2：</translation>
    </message>
    <message>
        <source>Color3:</source>
        <translation>颜色 3：</translation>
    </message>
</context>
<context>
    <name>VERDMainWindow</name>
    <message>
        <source>Report error</source>
        <translation>报表错误</translation>
    </message>
    <message>
        <source>Save to PDF file</source>
        <translation>保存为 PDF 文件</translation>
    </message>
    <message>
        <source>Pdf file (*.pdf)</source>
        <translation>PDF 文件 (*.pdf)</translation>
    </message>
    <message>
        <source>Save to SVG file(s)</source>
        <translation>保存为 SVG 文件</translation>
    </message>
    <message>
        <source>Svg files (*.svg)</source>
        <translation>SVG 文件 (*.svg)</translation>
    </message>
    <message>
        <source>Save to Image file(s)</source>
        <translation>保存为图像文件</translation>
    </message>
    <message>
        <source>Images (*.png *.jpg *.jpeg *.bmp *.ppm *.tiff)</source>
        <translation>图像 (*.png *.jpg *.jpeg *.bmp *.ppm *.tiff)</translation>
    </message>
    <message>
        <source>Save to Text file</source>
        <translation>保存为文本文件</translation>
    </message>
    <message>
        <source>Text file (*.txt *.html *.htm *.xml *.xls *.csv)</source>
        <translation>文本文件 (*.txt *.html *.htm *.xml *.xls *.csv)</translation>
    </message>
    <message>
        <source>Save to HTML file</source>
        <translation>保存为 HTML 文件</translation>
    </message>
    <message>
        <source>Html file (*.html)</source>
        <translation>HTML 文件 (*.html)</translation>
    </message>
    <message>
        <source>Save to XLS file</source>
        <translation>保存为 XLS 文件</translation>
    </message>
    <message>
        <source>Xls file (*.xls *.html)</source>
        <translation>XLS 文件 (*.xls *.html)</translation>
    </message>
    <message>
        <source>Get parameter</source>
        <translation>输入参数</translation>
    </message>
    <message>
        <source>Cancel</source>
        <translation>取消</translation>
    </message>
    <message>
        <source>Report runtime: %1 ms</source>
        <translation>报表运行时间：%1 毫秒</translation>
    </message>
    <message>
        <source>Barcode error</source>
        <translation>条形码错误</translation>
    </message>
    <message>
        <source>Zint executable is not found.</source>
        <translation>找不到 Zint 程序。</translation>
    </message>
</context>
<context>
    <name>VERDParameterDialogUI</name>
    <message>
        <source>Parameters</source>
        <translation>参数</translation>
    </message>
</context>
<context>
    <name>VERDRunnerDialog</name>
    <message>
        <source>Run</source>
        <translation>运行</translation>
    </message>
</context>
<context>
    <name>VERDRunnerDialogUI</name>
    <message>
        <source>Run report</source>
        <translation>运行报表</translation>
    </message>
    <message>
        <source>Report output</source>
        <translation>报表输出</translation>
    </message>
    <message>
        <source>VERadizo preview</source>
        <translation>VERadizo 预览</translation>
    </message>
    <message>
        <source>Qt print preview</source>
        <translation>Qt 打印预览</translation>
    </message>
    <message>
        <source>Printer</source>
        <translation>打印机</translation>
    </message>
    <message>
        <source>PDF file</source>
        <translation>PDF 文件</translation>
    </message>
    <message>
        <source>SVG file(s)</source>
        <translation>SVG 文件</translation>
    </message>
    <message>
        <source>Image file(s)</source>
        <translation>图像文件</translation>
    </message>
    <message>
        <source>HTML file</source>
        <translation>HTML 文件</translation>
    </message>
    <message>
        <source>Excel file</source>
        <translation>Excel 文件</translation>
    </message>
    <message>
        <source>Text file</source>
        <translation>文本文件</translation>
    </message>
    <message>
        <source>Batch mode</source>
        <translation>批处理模式</translation>
    </message>
    <message>
        <source>Run reports in batch mode</source>
        <translation>以批处理模式运行报表</translation>
    </message>
    <message>
        <source>Parameters</source>
        <translation>参数</translation>
    </message>
    <message>
        <source>Settings</source>
        <translation>设置</translation>
    </message>
    <message>
        <source>Page range:</source>
        <translation>页码范围：</translation>
    </message>
</context>
<context>
    <name>VERDShapePropertyManager</name>
    <message>
        <source>Line &amp;color...</source>
        <translation>线条颜色(&amp;C)...</translation>
    </message>
    <message>
        <source>Fill &amp;color...</source>
        <translation>填充颜色(&amp;C)...</translation>
    </message>
</context>
<context>
    <name>VERDTestDataWindow</name>
    <message>
        <source>Test data editor</source>
        <translation>测试数据编辑器</translation>
    </message>
    <message>
        <source>Save warning</source>
        <translation>保存警告</translation>
    </message>
    <message>
        <source>&apos;%1&apos; has been modified.
Do you want to save your changes?</source>
        <translation>“%1”已被修改。
是否保存更改？</translation>
    </message>
    <message>
        <source>Open test data file</source>
        <translation>打开测试数据文件</translation>
    </message>
    <message>
        <source>Test data files (*.xml)</source>
        <translation>测试数据文件 (*.xml)</translation>
    </message>
    <message>
        <source>An error occured while opening %1.</source>
        <translation>打开 %1 时出错。</translation>
    </message>
    <message>
        <source>Line: %1 Column: %2</source>
        <translation>行：%1 列：%2</translation>
    </message>
    <message>
        <source>Open error</source>
        <translation>打开错误</translation>
    </message>
    <message>
        <source>Save As</source>
        <translation>另存为</translation>
    </message>
    <message>
        <source>Cannot write file %1:
%2</source>
        <translation>无法写入文件 %1：
%2</translation>
    </message>
    <message>
        <source>testdata%1</source>
        <translation>testdata%1</translation>
    </message>
    <message>
        <source>Are you sure to remove test data %1?</source>
        <translation>确定要删除测试数据 %1 吗？</translation>
    </message>
    <message>
        <source>Remove warning</source>
        <translation>删除警告</translation>
    </message>
    <message>
        <source>col%1</source>
        <translation>col%1</translation>
    </message>
    <message>
        <source>Select text file</source>
        <translation>选择文本文件</translation>
    </message>
    <message>
        <source>Text files (*.txt)</source>
        <translation>文本文件 (*.txt)</translation>
    </message>
</context>
<context>
    <name>VERDTestDataWindowUI</name>
    <message>
        <source>ID (name):</source>
        <translation>ID（名称）：</translation>
    </message>
    <message>
        <source>Datasource type:</source>
        <translation>数据源类型：</translation>
    </message>
    <message>
        <source>String list (QStringList)</source>
        <translation>字符串列表 (QStringList)</translation>
    </message>
    <message>
        <source>Item model (QStandardItemModel)</source>
        <translation>项模型 (QStandardItemModel)</translation>
    </message>
    <message>
        <source>String parameter (QString)</source>
        <translation>字符串参数 (QString)</translation>
    </message>
    <message>
        <source>Column separator:</source>
        <translation>列分隔符：</translation>
    </message>
    <message>
        <source>Tab</source>
        <translation>制表符</translation>
    </message>
    <message>
        <source>Enabled / Add to report</source>
        <translation>启用 / 添加到报表</translation>
    </message>
    <message>
        <source>File</source>
        <translation>文件</translation>
    </message>
    <message>
        <source>Operations</source>
        <translation>操作</translation>
    </message>
    <message>
        <source>File toolbar</source>
        <translation>文件工具栏</translation>
    </message>
    <message>
        <source>Operations toolbar</source>
        <translation>操作工具栏</translation>
    </message>
    <message>
        <source>Test data list:</source>
        <translation>测试数据列表：</translation>
    </message>
    <message>
        <source>&amp;New</source>
        <translation>新建(&amp;N)</translation>
    </message>
    <message>
        <source>&amp;Open</source>
        <translation>打开(&amp;O)</translation>
    </message>
    <message>
        <source>Open test data file</source>
        <translation>打开测试数据文件</translation>
    </message>
    <message>
        <source>&amp;Save</source>
        <translation>保存(&amp;S)</translation>
    </message>
    <message>
        <source>Save as...</source>
        <translation>另存为...</translation>
    </message>
    <message>
        <source>Close</source>
        <translation>关闭</translation>
    </message>
    <message>
        <source>Add new data table</source>
        <translation>添加数据表</translation>
    </message>
    <message>
        <source>Remove data table</source>
        <translation>删除数据表</translation>
    </message>
    <message>
        <source>Add row</source>
        <translation>添加行</translation>
    </message>
    <message>
        <source>Insert row</source>
        <translation>插入行</translation>
    </message>
    <message>
        <source>Remove row</source>
        <translation>删除行</translation>
    </message>
    <message>
        <source>Add column</source>
        <translation>添加列</translation>
    </message>
    <message>
        <source>Insert column</source>
        <translation>插入列</translation>
    </message>
    <message>
        <source>Remove column</source>
        <translation>删除列</translation>
    </message>
    <message>
        <source>Load content from file...</source>
        <translation>从文件加载内容...</translation>
    </message>
</context>
<context>
    <name>VERDTextOutputTemplateSelect</name>
    <message>
        <source>Text output template</source>
        <translation>文本输出模板</translation>
    </message>
    <message>
        <source>Text output template file:</source>
        <translation>文本输出模板文件：</translation>
    </message>
    <message>
        <source>Template files</source>
        <translation>模板文件</translation>
    </message>
</context>
<context>
    <name>VERDTextPropertyManager</name>
    <message>
        <source>&amp;Bold</source>
        <translation>粗体(&amp;B)</translation>
    </message>
    <message>
        <source>&amp;Italic</source>
        <translation>斜体(&amp;I)</translation>
    </message>
    <message>
        <source>&amp;Underline</source>
        <translation>下划线(&amp;U)</translation>
    </message>
    <message>
        <source>Left</source>
        <translation>左对齐</translation>
    </message>
    <message>
        <source>Align text to left</source>
        <translation>文本左对齐</translation>
    </message>
    <message>
        <source>Center</source>
        <translation>居中</translation>
    </message>
    <message>
        <source>Align text to center horizontally</source>
        <translation>文本水平居中</translation>
    </message>
    <message>
        <source>Right</source>
        <translation>右对齐</translation>
    </message>
    <message>
        <source>Align text to right</source>
        <translation>文本右对齐</translation>
    </message>
    <message>
        <source>Justify</source>
        <translation>两端对齐</translation>
    </message>
    <message>
        <source>Align text to justify</source>
        <translation>文本两端对齐</translation>
    </message>
    <message>
        <source>Top</source>
        <translation>顶端对齐</translation>
    </message>
    <message>
        <source>Align text to top</source>
        <translation>文本顶端对齐</translation>
    </message>
    <message>
        <source>Middle</source>
        <translation>垂直居中</translation>
    </message>
    <message>
        <source>Align text to center vertically</source>
        <translation>文本垂直居中</translation>
    </message>
    <message>
        <source>Bottom</source>
        <translation>底端对齐</translation>
    </message>
    <message>
        <source>Align text to bottom</source>
        <translation>文本底端对齐</translation>
    </message>
    <message>
        <source>Text &amp;color...</source>
        <translation>文本颜色(&amp;C)...</translation>
    </message>
</context>
</TS>
