<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="zh_CN" sourcelanguage="en">
<context>
    <name>LMailSender</name>
    <message>
        <source>Time out connecting host</source>
        <translation>连接邮件服务器超时</translation>
    </message>
    <message>
        <source>Can&apos;t read</source>
        <translation>无法读取邮件服务器的响应</translation>
    </message>
    <message>
        <source>Read timeout</source>
        <translation>等待邮件服务器响应超时</translation>
    </message>
    <message>
        <source>waiting for %1, received %2</source>
        <translation>邮件服务器返回 %2，而不是 %1</translation>
    </message>
    <message>
        <source>Invalid mail address: %1</source>
        <translation>邮件地址无效：%1</translation>
    </message>
</context>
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
    <message>
        <source>Left</source>
        <translation>左</translation>
    </message>
    <message>
        <source>Right</source>
        <translation>右</translation>
    </message>
    <message>
        <source>H.Center</source>
        <translation>水平居中</translation>
    </message>
    <message>
        <source>Justify</source>
        <translation>两端对齐</translation>
    </message>
    <message>
        <source>Top</source>
        <translation>上</translation>
    </message>
    <message>
        <source>Bottom</source>
        <translation>下</translation>
    </message>
    <message>
        <source>V.Center</source>
        <translation>垂直居中</translation>
    </message>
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
    <name>QtColorComboBox</name>
    <message>
        <source>Black</source>
        <translation>黑色</translation>
    </message>
    <message>
        <source>White</source>
        <translation>白色</translation>
    </message>
    <message>
        <source>Red</source>
        <translation>红色</translation>
    </message>
    <message>
        <source>Dark red</source>
        <translation>深红色</translation>
    </message>
    <message>
        <source>Green</source>
        <translation>绿色</translation>
    </message>
    <message>
        <source>Dark green</source>
        <translation>深绿色</translation>
    </message>
    <message>
        <source>Blue</source>
        <translation>蓝色</translation>
    </message>
    <message>
        <source>Dark blue</source>
        <translation>深蓝色</translation>
    </message>
    <message>
        <source>Cyan</source>
        <translation>青色</translation>
    </message>
    <message>
        <source>Dark cyan</source>
        <translation>深青色</translation>
    </message>
    <message>
        <source>Magenta</source>
        <translation>品红色</translation>
    </message>
    <message>
        <source>Dark magenta</source>
        <translation>深品红色</translation>
    </message>
    <message>
        <source>Yellow</source>
        <translation>黄色</translation>
    </message>
    <message>
        <source>Dark yellow</source>
        <translation>深黄色</translation>
    </message>
    <message>
        <source>Gray</source>
        <translation>灰色</translation>
    </message>
    <message>
        <source>Dark gray</source>
        <translation>深灰色</translation>
    </message>
    <message>
        <source>Light gray</source>
        <translation>浅灰色</translation>
    </message>
    <message>
        <source>User color %1</source>
        <translation>自定义颜色 %1</translation>
    </message>
    <message>
        <source>More...</source>
        <translation>更多...</translation>
    </message>
    <message>
        <source>User Color 99</source>
        <translation>自定义颜色 99</translation>
    </message>
</context>
<context>
    <name>VEColorCombo</name>
    <message>
        <source>Custom...</source>
        <translation>自定义...</translation>
    </message>
</context>
<context>
    <name>VEColorPicker</name>
    <message>
        <source>Choose color...</source>
        <translation>选择颜色...</translation>
    </message>
</context>
<context>
    <name>VERDBarcodePropDialogUI</name>
    <message>
        <source>Barcode properties</source>
        <translation>条形码属性</translation>
    </message>
    <message>
        <source>Barcode</source>
        <translation>条形码</translation>
    </message>
    <message>
        <source>Item source type:</source>
        <translation>来源类型：</translation>
    </message>
    <message>
        <source>Barcode type</source>
        <translation>条形码类型</translation>
    </message>
    <message>
        <source>Datasource column</source>
        <translation>数据源列</translation>
    </message>
    <message>
        <source>Static barcode data</source>
        <translation>静态条形码数据</translation>
    </message>
    <message>
        <source>Appearance</source>
        <translation>外观</translation>
    </message>
    <message>
        <source>Height ratio</source>
        <translation>高度比例</translation>
    </message>
    <message>
        <source>Auto</source>
        <translation>自动</translation>
    </message>
    <message>
        <source>Border type</source>
        <translation>边框类型</translation>
    </message>
    <message>
        <source>No border</source>
        <translation>无边框</translation>
    </message>
    <message>
        <source>Bind</source>
        <translation>上下边线</translation>
    </message>
    <message>
        <source>Box</source>
        <translation>方框</translation>
    </message>
    <message>
        <source>Whitespace</source>
        <translation>空白区</translation>
    </message>
    <message>
        <source>Border width</source>
        <translation>边框宽度</translation>
    </message>
    <message>
        <source>Rotation</source>
        <translation>旋转</translation>
    </message>
    <message>
        <source>Foreground color</source>
        <translation>前景色</translation>
    </message>
    <message>
        <source>Show barcode text</source>
        <translation>显示条形码文本</translation>
    </message>
    <message>
        <source>Background color</source>
        <translation>背景色</translation>
    </message>
    <message>
        <source>Options</source>
        <translation>选项</translation>
    </message>
    <message>
        <source>Structured primary message (Maxicode and Composite)</source>
        <translation>结构化主信息（Maxicode 和复合码）</translation>
    </message>
    <message>
        <source>Encoding mode (Maxicode and Composite)</source>
        <translation>编码模式（Maxicode 和复合码）</translation>
    </message>
    <message>
        <source>Error correction level (PDF417 and QR Code) </source>
        <translation>纠错级别（PDF417 和 QR 码）</translation>
    </message>
    <message>
        <source>Number of columns (PDF417)</source>
        <translation>列数（PDF417）</translation>
    </message>
    <message>
        <source>Version (QR Code)</source>
        <translation>版本（QR 码）</translation>
    </message>
</context>
<context>
    <name>VERDBaseWindow</name>
    <message>
        <source>&amp;New</source>
        <translation>新建(&amp;N)</translation>
    </message>
    <message>
        <source>Ctrl+N</source>
        <translation>Ctrl+N</translation>
    </message>
    <message>
        <source>Create a new report file</source>
        <translation>新建报表文件</translation>
    </message>
    <message>
        <source>&amp;Open...</source>
        <translation>打开(&amp;O)...</translation>
    </message>
    <message>
        <source>Ctrl+O</source>
        <translation>Ctrl+O</translation>
    </message>
    <message>
        <source>Open an existing report file</source>
        <translation>打开现有的报表文件</translation>
    </message>
    <message>
        <source>&amp;Open from database...</source>
        <translation>从数据库打开(&amp;D)...</translation>
    </message>
    <message>
        <source>Open an existing report file from database</source>
        <translation>从数据库打开现有的报表</translation>
    </message>
    <message>
        <source>&amp;Save</source>
        <translation>保存(&amp;S)</translation>
    </message>
    <message>
        <source>Ctrl+S</source>
        <translation>Ctrl+S</translation>
    </message>
    <message>
        <source>Save the report to disk</source>
        <translation>将报表保存到磁盘</translation>
    </message>
    <message>
        <source>Save &amp;As...</source>
        <translation>另存为(&amp;A)...</translation>
    </message>
    <message>
        <source>Save the report under a new name</source>
        <translation>以新名称保存报表</translation>
    </message>
    <message>
        <source>E&amp;xit</source>
        <translation>退出(&amp;X)</translation>
    </message>
    <message>
        <source>Ctrl+Q</source>
        <translation>Ctrl+Q</translation>
    </message>
    <message>
        <source>Exit the application</source>
        <translation>退出应用程序</translation>
    </message>
    <message>
        <source>Preferences...</source>
        <translation>首选项...</translation>
    </message>
    <message>
        <source>Program preferences</source>
        <translation>程序首选项</translation>
    </message>
    <message>
        <source>Copy source to clipboard</source>
        <translation>将源代码复制到剪贴板</translation>
    </message>
    <message>
        <source>Copy XML source to clipboard</source>
        <translation>将 XML 源代码复制到剪贴板</translation>
    </message>
    <message>
        <source>Show source</source>
        <translation>显示源代码</translation>
    </message>
    <message>
        <source>Show XML source code</source>
        <translation>显示 XML 源代码</translation>
    </message>
    <message>
        <source>Details and grouping...</source>
        <translation>明细与分组...</translation>
    </message>
    <message>
        <source>Report and page settings...</source>
        <translation>报表与页面设置...</translation>
    </message>
    <message>
        <source>Report and page settings</source>
        <translation>报表与页面设置</translation>
    </message>
    <message>
        <source>Variables...</source>
        <translation>变量...</translation>
    </message>
    <message>
        <source>Set report variables</source>
        <translation>设置报表变量</translation>
    </message>
    <message>
        <source>Scripts...</source>
        <translation>脚本...</translation>
    </message>
    <message>
        <source>Edit user defined scripts</source>
        <translation>编辑用户自定义脚本</translation>
    </message>
    <message>
        <source>Data sources...</source>
        <translation>数据源...</translation>
    </message>
    <message>
        <source>Report data source settings</source>
        <translation>报表数据源设置</translation>
    </message>
    <message>
        <source>Edit selected item...</source>
        <translation>编辑所选元素...</translation>
    </message>
    <message>
        <source>Ctrl+1</source>
        <translation>Ctrl+1</translation>
    </message>
    <message>
        <source>Edit selected section...</source>
        <translation>编辑所选区段...</translation>
    </message>
    <message>
        <source>Ctrl+2</source>
        <translation>Ctrl+2</translation>
    </message>
    <message>
        <source>Database connection manager...</source>
        <translation>数据库连接管理器...</translation>
    </message>
    <message>
        <source>Parameters...</source>
        <translation>参数...</translation>
    </message>
    <message>
        <source>Run report...</source>
        <translation>运行报表...</translation>
    </message>
    <message>
        <source>Ctrl+R</source>
        <translation>Ctrl+R</translation>
    </message>
    <message>
        <source>Printer...</source>
        <translation>打印机...</translation>
    </message>
    <message>
        <source>Run report to printer</source>
        <translation>将报表输出到打印机</translation>
    </message>
    <message>
        <source>Preview</source>
        <translation>预览</translation>
    </message>
    <message>
        <source>Ctrl+P</source>
        <translation>Ctrl+P</translation>
    </message>
    <message>
        <source>Qt preview</source>
        <translation>Qt 预览</translation>
    </message>
    <message>
        <source>PDF file...</source>
        <translation>PDF 文件...</translation>
    </message>
    <message>
        <source>SVG file...</source>
        <translation>SVG 文件...</translation>
    </message>
    <message>
        <source>Text file...</source>
        <translation>文本文件...</translation>
    </message>
    <message>
        <source>HTML file...</source>
        <translation>HTML 文件...</translation>
    </message>
    <message>
        <source>Excel file...</source>
        <translation>Excel 文件...</translation>
    </message>
    <message>
        <source>Image file...</source>
        <translation>图像文件...</translation>
    </message>
    <message>
        <source>Test data editor...</source>
        <translation>测试数据编辑器...</translation>
    </message>
    <message>
        <source>Ctrl+T</source>
        <translation>Ctrl+T</translation>
    </message>
    <message>
        <source>Undo</source>
        <translation>撤销</translation>
    </message>
    <message>
        <source>Ctrl+Z</source>
        <translation>Ctrl+Z</translation>
    </message>
    <message>
        <source>Undo the last action</source>
        <translation>撤销上一步操作</translation>
    </message>
    <message>
        <source>Redo</source>
        <translation>重做</translation>
    </message>
    <message>
        <source>Ctrl+Y</source>
        <translation>Ctrl+Y</translation>
    </message>
    <message>
        <source>Redo the last undo action</source>
        <translation>重做上一步撤销的操作</translation>
    </message>
    <message>
        <source>Cu&amp;t</source>
        <translation>剪切(&amp;T)</translation>
    </message>
    <message>
        <source>Ctrl+X</source>
        <translation>Ctrl+X</translation>
    </message>
    <message>
        <source>Cut the current selection&apos;s contents to the clipboard</source>
        <translation>将所选内容剪切到剪贴板</translation>
    </message>
    <message>
        <source>&amp;Copy</source>
        <translation>复制(&amp;C)</translation>
    </message>
    <message>
        <source>Ctrl+C</source>
        <translation>Ctrl+C</translation>
    </message>
    <message>
        <source>Copy the current selection&apos;s contents to the clipboard</source>
        <translation>将所选内容复制到剪贴板</translation>
    </message>
    <message>
        <source>&amp;Paste</source>
        <translation>粘贴(&amp;P)</translation>
    </message>
    <message>
        <source>Ctrl+V</source>
        <translation>Ctrl+V</translation>
    </message>
    <message>
        <source>Paste the clipboard&apos;s contents into the current selection</source>
        <translation>粘贴剪贴板的内容</translation>
    </message>
    <message>
        <source>&amp;Lock items</source>
        <translation>锁定元素(&amp;L)</translation>
    </message>
    <message>
        <source>Ctrl+L</source>
        <translation>Ctrl+L</translation>
    </message>
    <message>
        <source>Lock selected items in all sections</source>
        <translation>锁定所有区段中选中的元素</translation>
    </message>
    <message>
        <source>&amp;Unlock items</source>
        <translation>解锁元素(&amp;U)</translation>
    </message>
    <message>
        <source>Unlock selected items in all sections</source>
        <translation>解锁所有区段中选中的元素</translation>
    </message>
    <message>
        <source>Set zone ID...</source>
        <translation>设置区域 ID...</translation>
    </message>
    <message>
        <source>Sets the same zone ID to all selected items</source>
        <translation>为所有选中的元素设置相同的区域 ID</translation>
    </message>
    <message>
        <source>Show grid</source>
        <translation>显示网格</translation>
    </message>
    <message>
        <source>Show the grid points</source>
        <translation>显示网格点</translation>
    </message>
    <message>
        <source>Snap to grid</source>
        <translation>对齐到网格</translation>
    </message>
    <message>
        <source>Snap to the grid points</source>
        <translation>对齐到网格点</translation>
    </message>
    <message>
        <source>Zoom in</source>
        <translation>放大</translation>
    </message>
    <message>
        <source>Ctrl++</source>
        <translation>Ctrl++</translation>
    </message>
    <message>
        <source>Zoom in the current view</source>
        <translation>放大当前视图</translation>
    </message>
    <message>
        <source>Zoom out</source>
        <translation>缩小</translation>
    </message>
    <message>
        <source>Ctrl+-</source>
        <translation>Ctrl+-</translation>
    </message>
    <message>
        <source>Zoom out the current view</source>
        <translation>缩小当前视图</translation>
    </message>
    <message>
        <source>Zoom one</source>
        <translation>实际大小</translation>
    </message>
    <message>
        <source>Ctrl+0</source>
        <translation>Ctrl+0</translation>
    </message>
    <message>
        <source>Reset zoom in the current view</source>
        <translation>重置当前视图的缩放</translation>
    </message>
    <message>
        <source>Selection</source>
        <translation>选择</translation>
    </message>
    <message>
        <source>Set to selection mode</source>
        <translation>切换到选择模式</translation>
    </message>
    <message>
        <source>Label</source>
        <translation>标签</translation>
    </message>
    <message>
        <source>Insert label object</source>
        <translation>插入标签</translation>
    </message>
    <message>
        <source>Text</source>
        <translation>文本</translation>
    </message>
    <message>
        <source>Insert text object</source>
        <translation>插入文本</translation>
    </message>
    <message>
        <source>Field</source>
        <translation>字段</translation>
    </message>
    <message>
        <source>Insert field object</source>
        <translation>插入字段</translation>
    </message>
    <message>
        <source>Line</source>
        <translation>线条</translation>
    </message>
    <message>
        <source>Insert line object</source>
        <translation>插入线条</translation>
    </message>
    <message>
        <source>Rectangle</source>
        <translation>矩形</translation>
    </message>
    <message>
        <source>Insert rectangle object</source>
        <translation>插入矩形</translation>
    </message>
    <message>
        <source>Ellipse</source>
        <translation>椭圆</translation>
    </message>
    <message>
        <source>Insert ellipse object</source>
        <translation>插入椭圆</translation>
    </message>
    <message>
        <source>Image</source>
        <translation>图像</translation>
    </message>
    <message>
        <source>Insert image object</source>
        <translation>插入图像</translation>
    </message>
    <message>
        <source>Barcode</source>
        <translation>条形码</translation>
    </message>
    <message>
        <source>Insert barcode object</source>
        <translation>插入条形码</translation>
    </message>
    <message>
        <source>Graph</source>
        <translation>图形</translation>
    </message>
    <message>
        <source>Insert graph/custom drawing object</source>
        <translation>插入图形或自定义绘图</translation>
    </message>
    <message>
        <source>Cross tab</source>
        <translation>交叉表</translation>
    </message>
    <message>
        <source>Insert cross table object</source>
        <translation>插入交叉表</translation>
    </message>
    <message>
        <source>Chart</source>
        <translation>图表</translation>
    </message>
    <message>
        <source>Insert Chart object</source>
        <translation>插入图表</translation>
    </message>
    <message>
        <source>Table View</source>
        <translation>表格视图</translation>
    </message>
    <message>
        <source>Insert Qt Table View object</source>
        <translation>插入 Qt 表格视图</translation>
    </message>
    <message>
        <source>Move to Back</source>
        <translation>置于底层</translation>
    </message>
    <message>
        <source>Move to back</source>
        <translation>置于底层</translation>
    </message>
    <message>
        <source>Bring to Front</source>
        <translation>置于顶层</translation>
    </message>
    <message>
        <source>Move to front</source>
        <translation>置于顶层</translation>
    </message>
    <message>
        <source>Move backwards</source>
        <translation>下移一层</translation>
    </message>
    <message>
        <source>Move forwards</source>
        <translation>上移一层</translation>
    </message>
    <message>
        <source>Align left</source>
        <translation>左对齐</translation>
    </message>
    <message>
        <source>Align right</source>
        <translation>右对齐</translation>
    </message>
    <message>
        <source>Center horizontally</source>
        <translation>水平居中</translation>
    </message>
    <message>
        <source>Center vertically</source>
        <translation>垂直居中</translation>
    </message>
    <message>
        <source>Align top</source>
        <translation>顶部对齐</translation>
    </message>
    <message>
        <source>Align to top</source>
        <translation>顶部对齐</translation>
    </message>
    <message>
        <source>Align bottom</source>
        <translation>底部对齐</translation>
    </message>
    <message>
        <source>Align to bottom</source>
        <translation>底部对齐</translation>
    </message>
    <message>
        <source>Set widths the same</source>
        <translation>统一宽度</translation>
    </message>
    <message>
        <source>Set heights the same</source>
        <translation>统一高度</translation>
    </message>
    <message>
        <source>Cl&amp;ose</source>
        <translation>关闭(&amp;O)</translation>
    </message>
    <message>
        <source>Ctrl+F4</source>
        <translation>Ctrl+F4</translation>
    </message>
    <message>
        <source>Close the active window</source>
        <translation>关闭当前窗口</translation>
    </message>
    <message>
        <source>Close &amp;All</source>
        <translation>全部关闭(&amp;A)</translation>
    </message>
    <message>
        <source>Close all the windows</source>
        <translation>关闭所有窗口</translation>
    </message>
    <message>
        <source>&amp;Tile</source>
        <translation>平铺(&amp;T)</translation>
    </message>
    <message>
        <source>Tile the windows</source>
        <translation>平铺窗口</translation>
    </message>
    <message>
        <source>&amp;Cascade</source>
        <translation>层叠(&amp;C)</translation>
    </message>
    <message>
        <source>Cascade the windows</source>
        <translation>层叠窗口</translation>
    </message>
    <message>
        <source>Ne&amp;xt</source>
        <translation>下一个(&amp;X)</translation>
    </message>
    <message>
        <source>Move the focus to the next window</source>
        <translation>切换到下一个窗口</translation>
    </message>
    <message>
        <source>Pre&amp;vious</source>
        <translation>上一个(&amp;V)</translation>
    </message>
    <message>
        <source>Move the focus to the previous window</source>
        <translation>切换到上一个窗口</translation>
    </message>
    <message>
        <source>&amp;About</source>
        <translation>关于(&amp;A)</translation>
    </message>
    <message>
        <source>Show the application&apos;s About box</source>
        <translation>显示应用程序的信息</translation>
    </message>
    <message>
        <source>About &amp;Qt</source>
        <translation>关于 Qt(&amp;Q)</translation>
    </message>
    <message>
        <source>Show the Qt library&apos;s About box</source>
        <translation>显示 Qt 库的信息</translation>
    </message>
    <message>
        <source>Execute test function</source>
        <translation>执行测试函数</translation>
    </message>
    <message>
        <source>&amp;File</source>
        <translation>文件(&amp;F)</translation>
    </message>
    <message>
        <source>Recent files</source>
        <translation>最近的文件</translation>
    </message>
    <message>
        <source>Run report to</source>
        <translation>报表输出到</translation>
    </message>
    <message>
        <source>&amp;Report</source>
        <translation>报表(&amp;R)</translation>
    </message>
    <message>
        <source>Database connections</source>
        <translation>数据库连接</translation>
    </message>
    <message>
        <source>Report language</source>
        <translation>报表语言</translation>
    </message>
    <message>
        <source>&amp;Edit</source>
        <translation>编辑(&amp;E)</translation>
    </message>
    <message>
        <source>&amp;View</source>
        <translation>视图(&amp;V)</translation>
    </message>
    <message>
        <source>&amp;Insert</source>
        <translation>插入(&amp;I)</translation>
    </message>
    <message>
        <source>F&amp;ormat</source>
        <translation>格式(&amp;O)</translation>
    </message>
    <message>
        <source>&amp;Align</source>
        <translation>对齐(&amp;A)</translation>
    </message>
    <message>
        <source>&amp;Window</source>
        <translation>窗口(&amp;W)</translation>
    </message>
    <message>
        <source>&amp;Help</source>
        <translation>帮助(&amp;H)</translation>
    </message>
    <message>
        <source>File</source>
        <translation>文件</translation>
    </message>
    <message>
        <source>Edit</source>
        <translation>编辑</translation>
    </message>
    <message>
        <source>Database Connections</source>
        <translation>数据库连接</translation>
    </message>
    <message>
        <source>Report</source>
        <translation>报表</translation>
    </message>
    <message>
        <source>Languages</source>
        <translation>语言</translation>
    </message>
    <message>
        <source>Tools</source>
        <translation>工具</translation>
    </message>
    <message>
        <source>Align</source>
        <translation>对齐</translation>
    </message>
    <message>
        <source>Text properties</source>
        <translation>文本属性</translation>
    </message>
    <message>
        <source>Shape properties</source>
        <translation>形状属性</translation>
    </message>
    <message>
        <source>Ready</source>
        <translation>就绪</translation>
    </message>
</context>
<context>
    <name>VERDCodeEditDialog</name>
    <message>
        <source>Code editor</source>
        <translation>代码编辑器</translation>
    </message>
</context>
<context>
    <name>VERDCondFormatButton</name>
    <message>
        <source>Conditional format...</source>
        <translation>条件格式...</translation>
    </message>
</context>
<context>
    <name>VERDConnectionDialog</name>
    <message>
        <source>Connected</source>
        <translation>已连接</translation>
    </message>
    <message>
        <source>Disconnected</source>
        <translation>未连接</translation>
    </message>
    <message>
        <source>db%1</source>
        <translation>db%1</translation>
    </message>
    <message>
        <source>Connection error</source>
        <translation>连接错误</translation>
    </message>
    <message>
        <source>Could not load %1 database driver.</source>
        <translation>无法加载 %1 数据库驱动程序。</translation>
    </message>
    <message>
        <source>Are you sure to remove SQL connection %1?</source>
        <translation>确定要删除 SQL 连接 %1 吗？</translation>
    </message>
</context>
<context>
    <name>VERDCrossTabCellModel</name>
    <message>
        <source>Corner header</source>
        <translation>角标题</translation>
    </message>
    <message>
        <source>Column header</source>
        <translation>列标题</translation>
    </message>
    <message>
        <source>Side summary header</source>
        <translation>侧边汇总标题</translation>
    </message>
    <message>
        <source>Row header</source>
        <translation>行标题</translation>
    </message>
    <message>
        <source>Data</source>
        <translation>数据</translation>
    </message>
    <message>
        <source>Side summary data</source>
        <translation>侧边汇总数据</translation>
    </message>
    <message>
        <source>Bottom summary header</source>
        <translation>底部汇总标题</translation>
    </message>
    <message>
        <source>Bottom summary data</source>
        <translation>底部汇总数据</translation>
    </message>
    <message>
        <source>Cross summary data</source>
        <translation>交叉汇总数据</translation>
    </message>
</context>
<context>
    <name>VERDCrossTabDialog</name>
    <message>
        <source>Cross tab settings</source>
        <translation>交叉表设置</translation>
    </message>
    <message>
        <source>Table properties</source>
        <translation>表格属性</translation>
    </message>
    <message>
        <source>Table data source</source>
        <translation>表格数据源</translation>
    </message>
    <message>
        <source>Data source ID</source>
        <translation>数据源 ID</translation>
    </message>
    <message>
        <source>Hidden columns</source>
        <translation>隐藏的列</translation>
    </message>
    <message>
        <source>Comma separated list of hidden data columns</source>
        <translation>以逗号分隔的隐藏数据列</translation>
    </message>
    <message>
        <source>Column title source</source>
        <translation>列标题来源</translation>
    </message>
    <message>
        <source>Sizes and spaces</source>
        <translation>尺寸与间距</translation>
    </message>
    <message>
        <source>Column widths</source>
        <translation>列宽</translation>
    </message>
    <message>
        <source> mm</source>
        <translation> mm</translation>
    </message>
    <message>
        <source>Auto</source>
        <translation>自动</translation>
    </message>
    <message>
        <source>Row heights</source>
        <translation>行高</translation>
    </message>
    <message>
        <source>Cell padding</source>
        <translation>单元格边距</translation>
    </message>
    <message>
        <source>Cell spacing</source>
        <translation>单元格间距</translation>
    </message>
    <message>
        <source>Table spacing</source>
        <translation>表格间距</translation>
    </message>
    <message>
        <source>Space between tables when table breaks to new line</source>
        <translation>表格换行时各段之间的间距</translation>
    </message>
    <message>
        <source>Section sizes</source>
        <translation>区域尺寸</translation>
    </message>
    <message>
        <source>Header column width</source>
        <translation>标题列宽</translation>
    </message>
    <message>
        <source>Data column width</source>
        <translation>数据列宽</translation>
    </message>
    <message>
        <source>Total column width</source>
        <translation>合计列宽</translation>
    </message>
    <message>
        <source>Header row height</source>
        <translation>标题行高</translation>
    </message>
    <message>
        <source>Data row height</source>
        <translation>数据行高</translation>
    </message>
    <message>
        <source>Total row height</source>
        <translation>合计行高</translation>
    </message>
    <message>
        <source>Show table parts</source>
        <translation>显示的表格部分</translation>
    </message>
    <message>
        <source>Column header</source>
        <translation>列标题</translation>
    </message>
    <message>
        <source>Row header</source>
        <translation>行标题</translation>
    </message>
    <message>
        <source>Bottom summary</source>
        <translation>底部汇总</translation>
    </message>
    <message>
        <source>Side summary</source>
        <translation>侧边汇总</translation>
    </message>
    <message>
        <source>Break table when page breaks</source>
        <translation>分页时拆分表格</translation>
    </message>
    <message>
        <source>Cell properties</source>
        <translation>单元格属性</translation>
    </message>
    <message>
        <source>Foreground</source>
        <translation>前景</translation>
    </message>
    <message>
        <source>Data</source>
        <translation>数据</translation>
    </message>
    <message>
        <source>Data type</source>
        <translation>数据类型</translation>
    </message>
    <message>
        <source>Text</source>
        <translation>文本</translation>
    </message>
    <message>
        <source>Numeric</source>
        <translation>数字</translation>
    </message>
    <message>
        <source>Date</source>
        <translation>日期</translation>
    </message>
    <message>
        <source>DateTime</source>
        <translation>日期时间</translation>
    </message>
    <message>
        <source>Boolean</source>
        <translation>布尔值</translation>
    </message>
    <message>
        <source>Static cell text</source>
        <translation>静态单元格文本</translation>
    </message>
    <message>
        <source>Format arg string</source>
        <translation>格式参数字符串</translation>
    </message>
    <message>
        <source>Style</source>
        <translation>样式</translation>
    </message>
    <message>
        <source>Font</source>
        <translation>字体</translation>
    </message>
    <message>
        <source>Font size</source>
        <translation>字号</translation>
    </message>
    <message>
        <source>Bold</source>
        <translation>粗体</translation>
    </message>
    <message>
        <source>Italic</source>
        <translation>斜体</translation>
    </message>
    <message>
        <source>Underline</source>
        <translation>下划线</translation>
    </message>
    <message>
        <source>Text color</source>
        <translation>文本颜色</translation>
    </message>
    <message>
        <source>Rotation</source>
        <translation>旋转</translation>
    </message>
    <message>
        <source>Align</source>
        <translation>对齐</translation>
    </message>
    <message>
        <source>Horizontally</source>
        <translation>水平</translation>
    </message>
    <message>
        <source>Left</source>
        <translation>左</translation>
    </message>
    <message>
        <source>Right</source>
        <translation>右</translation>
    </message>
    <message>
        <source>Center</source>
        <translation>居中</translation>
    </message>
    <message>
        <source>Vertically</source>
        <translation>垂直</translation>
    </message>
    <message>
        <source>Top</source>
        <translation>上</translation>
    </message>
    <message>
        <source>Bottom</source>
        <translation>下</translation>
    </message>
    <message>
        <source>Background</source>
        <translation>背景</translation>
    </message>
    <message>
        <source>Background mode</source>
        <translation>背景模式</translation>
    </message>
    <message>
        <source>Transparent</source>
        <translation>透明</translation>
    </message>
    <message>
        <source>Opaque</source>
        <translation>不透明</translation>
    </message>
    <message>
        <source>Fill pattern</source>
        <translation>填充图案</translation>
    </message>
    <message>
        <source>Background color</source>
        <translation>背景色</translation>
    </message>
    <message>
        <source>Number</source>
        <translation>数字</translation>
    </message>
    <message>
        <source>Number format</source>
        <translation>数字格式</translation>
    </message>
    <message>
        <source>Formatted number</source>
        <translation>格式化数字</translation>
    </message>
    <message>
        <source>Localized</source>
        <translation>本地化</translation>
    </message>
    <message>
        <source>Blank if zero</source>
        <translation>为零时留空</translation>
    </message>
    <message>
        <source>Format code</source>
        <translation>格式代码</translation>
    </message>
    <message>
        <source>Precision</source>
        <translation>精度</translation>
    </message>
    <message>
        <source>Field width</source>
        <translation>字段宽度</translation>
    </message>
    <message>
        <source>Fill character</source>
        <translation>填充字符</translation>
    </message>
    <message>
        <source>Borders</source>
        <translation>边框</translation>
    </message>
    <message>
        <source>Pivot table</source>
        <translation>数据透视表</translation>
    </message>
    <message>
        <source>Pivot table settings</source>
        <translation>数据透视表设置</translation>
    </message>
    <message>
        <source>Create Pivot table</source>
        <translation>创建数据透视表</translation>
    </message>
    <message>
        <source>Aggregate function</source>
        <translation>聚合函数</translation>
    </message>
    <message>
        <source>Count</source>
        <translation>计数</translation>
    </message>
    <message>
        <source>Summary</source>
        <translation>求和</translation>
    </message>
    <message>
        <source>Average</source>
        <translation>平均值</translation>
    </message>
    <message>
        <source>Standard deviation</source>
        <translation>标准差</translation>
    </message>
    <message>
        <source>Minimum</source>
        <translation>最小值</translation>
    </message>
    <message>
        <source>Maximum</source>
        <translation>最大值</translation>
    </message>
    <message>
        <source>Row source</source>
        <translation>列标题来源</translation>
    </message>
    <message>
        <source>Column source</source>
        <translation>行标题来源</translation>
    </message>
    <message>
        <source>Value source</source>
        <translation>值来源</translation>
    </message>
    <message>
        <source>Its values head the columns of the table</source>
        <translation>其值作为表格各列的标题</translation>
    </message>
    <message>
        <source>Its values head the rows of the table</source>
        <translation>其值作为表格各行的标题</translation>
    </message>
    <message>
        <source>Auto sort header data</source>
        <translation>自动排序标题数据</translation>
    </message>
</context>
<context>
    <name>VERDDataSourceDialog</name>
    <message>
        <source>File name</source>
        <translation>文件名</translation>
    </message>
    <message>
        <source>Http URL</source>
        <translation>HTTP 网址</translation>
    </message>
    <message>
        <source>Ftp URL</source>
        <translation>FTP 网址</translation>
    </message>
    <message>
        <source>Parameter ID</source>
        <translation>参数 ID</translation>
    </message>
    <message>
        <source>Group ID</source>
        <translation>分组 ID</translation>
    </message>
    <message>
        <source>Parent datasource ID</source>
        <translation>父数据源 ID</translation>
    </message>
    <message>
        <source>DataSource%1</source>
        <translation>DataSource%1</translation>
    </message>
    <message>
        <source>Are you sure to remove datasource %1?</source>
        <translation>确定要删除数据源 %1 吗？</translation>
    </message>
    <message>
        <source>Error</source>
        <translation>错误</translation>
    </message>
    <message>
        <source>Invalid parent ID: %1</source>
        <translation>父级 ID 无效：%1</translation>
    </message>
    <message>
        <source>Column id</source>
        <translation>列标识</translation>
    </message>
    <message>
        <source>Description</source>
        <translation>描述</translation>
    </message>
    <message>
        <source>Connection OK</source>
        <translation>连接正常</translation>
    </message>
    <message>
        <source>Connection succeded!</source>
        <translation>连接成功！</translation>
    </message>
    <message>
        <source>Connection error</source>
        <translation>连接错误</translation>
    </message>
    <message>
        <source>SQL Error %1</source>
        <translation>SQL 错误 %1</translation>
    </message>
</context>
<context>
    <name>VERDDataSourceDialogUI</name>
    <message>
        <source>Data source settings</source>
        <translation>数据源设置</translation>
    </message>
    <message>
        <source>Data sources</source>
        <translation>数据源</translation>
    </message>
    <message>
        <source>Add</source>
        <translation>添加</translation>
    </message>
    <message>
        <source>Remove</source>
        <translation>删除</translation>
    </message>
    <message>
        <source>Data source properties</source>
        <translation>数据源属性</translation>
    </message>
    <message>
        <source>Data source type</source>
        <translation>数据源类型</translation>
    </message>
    <message>
        <source>SQL query</source>
        <translation>SQL 查询</translation>
    </message>
    <message>
        <source>Text</source>
        <translation>文本</translation>
    </message>
    <message>
        <source>XML</source>
        <translation>XML</translation>
    </message>
    <message>
        <source>String list</source>
        <translation>字符串列表</translation>
    </message>
    <message>
        <source>Item model</source>
        <translation>数据项模型</translation>
    </message>
    <message>
        <source>Custom</source>
        <translation>自定义</translation>
    </message>
    <message>
        <source>Enabled</source>
        <translation>启用</translation>
    </message>
    <message>
        <source>Data source ID</source>
        <translation>数据源 ID</translation>
    </message>
    <message>
        <source>Parent datasource</source>
        <translation>父数据源</translation>
    </message>
    <message>
        <source>Opening/running role</source>
        <translation>打开/运行时机</translation>
    </message>
    <message>
        <source>Begining of the report</source>
        <translation>报表开始时</translation>
    </message>
    <message>
        <source>Child datasource (subquery)</source>
        <translation>子数据源（子查询）</translation>
    </message>
    <message>
        <source>When group change</source>
        <translation>分组变化时</translation>
    </message>
    <message>
        <source>Subreport iteration</source>
        <translation>子报表迭代</translation>
    </message>
    <message>
        <source>Primary key column index</source>
        <translation>主键列索引</translation>
    </message>
    <message>
        <source>Location type</source>
        <translation>位置类型</translation>
    </message>
    <message>
        <source>Static</source>
        <translation>静态</translation>
    </message>
    <message>
        <source>File</source>
        <translation>文件</translation>
    </message>
    <message>
        <source>Http</source>
        <translation>HTTP</translation>
    </message>
    <message>
        <source>Ftp</source>
        <translation>FTP</translation>
    </message>
    <message>
        <source>Parameter</source>
        <translation>参数</translation>
    </message>
    <message>
        <source>Allow empty data source</source>
        <translation>允许数据源为空</translation>
    </message>
    <message>
        <source>File name</source>
        <translation>文件名</translation>
    </message>
    <message>
        <source>SQL Query</source>
        <translation>SQL 查询</translation>
    </message>
    <message>
        <source>Identification</source>
        <translation>标识</translation>
    </message>
    <message>
        <source>Connection ID</source>
        <translation>连接 ID</translation>
    </message>
    <message>
        <source>Query</source>
        <translation>查询</translation>
    </message>
    <message>
        <source>Test Query</source>
        <translation>测试查询</translation>
    </message>
    <message>
        <source>Database connection</source>
        <translation>数据库连接</translation>
    </message>
    <message>
        <source>Options</source>
        <translation>选项</translation>
    </message>
    <message>
        <source>Connection options</source>
        <translation>连接选项</translation>
    </message>
    <message>
        <source>Forward only mode</source>
        <translation>只进模式</translation>
    </message>
    <message>
        <source>Force update on stepping backward in relation</source>
        <translation>在关联中后退时强制更新</translation>
    </message>
    <message>
        <source>Use private database connection</source>
        <translation>使用专用数据库连接</translation>
    </message>
    <message>
        <source>Private connection parameters</source>
        <translation>专用连接参数</translation>
    </message>
    <message>
        <source>Driver</source>
        <translation>驱动程序</translation>
    </message>
    <message>
        <source>Port</source>
        <translation>端口</translation>
    </message>
    <message>
        <source>Default</source>
        <translation>默认</translation>
    </message>
    <message>
        <source>Host</source>
        <translation>主机</translation>
    </message>
    <message>
        <source>Database</source>
        <translation>数据库</translation>
    </message>
    <message>
        <source>Username</source>
        <translation>用户名</translation>
    </message>
    <message>
        <source>Password</source>
        <translation>密码</translation>
    </message>
    <message>
        <source>Test</source>
        <translation>测试</translation>
    </message>
    <message>
        <source>Query test</source>
        <translation>查询测试</translation>
    </message>
    <message>
        <source>Text datasource</source>
        <translation>文本数据源</translation>
    </message>
    <message>
        <source>Column delimiter:</source>
        <translation>列分隔符：</translation>
    </message>
    <message>
        <source>Tab</source>
        <translation>制表符</translation>
    </message>
    <message>
        <source>Comma</source>
        <translation>逗号</translation>
    </message>
    <message>
        <source>Semicolon</source>
        <translation>分号</translation>
    </message>
    <message>
        <source>Space</source>
        <translation>空格</translation>
    </message>
    <message>
        <source>Vertical bar</source>
        <translation>竖线</translation>
    </message>
    <message>
        <source>Custom delimiter character:</source>
        <translation>自定义分隔字符：</translation>
    </message>
    <message>
        <source>Encoding</source>
        <translation>编码</translation>
    </message>
    <message>
        <source>First row as column header</source>
        <translation>首行作为列标题</translation>
    </message>
    <message>
        <source>Static text:</source>
        <translation>静态文本：</translation>
    </message>
    <message>
        <source>XML datasource</source>
        <translation>XML 数据源</translation>
    </message>
    <message>
        <source>Static XML string</source>
        <translation>静态 XML 字符串</translation>
    </message>
    <message>
        <source>QStringList datasource</source>
        <translation>字符串列表数据源</translation>
    </message>
    <message>
        <source>String list ID:</source>
        <translation>字符串列表 ID：</translation>
    </message>
    <message>
        <source>Item model datasource</source>
        <translation>数据项模型数据源</translation>
    </message>
    <message>
        <source>Item model ID</source>
        <translation>模型 ID</translation>
    </message>
    <message>
        <source>Use model appearance roles</source>
        <translation>使用模型的外观角色</translation>
    </message>
    <message>
        <source>Relation Data Specification</source>
        <translation>关联数据规格</translation>
    </message>
    <message>
        <source>Custom datasource</source>
        <translation>自定义数据源</translation>
    </message>
    <message>
        <source>Custom specification:</source>
        <translation>自定义规格：</translation>
    </message>
    <message>
        <source>Description:</source>
        <translation>描述：</translation>
    </message>
    <message>
        <source>Columns</source>
        <translation>列</translation>
    </message>
</context>
<context>
    <name>VERDDataSourceTree</name>
    <message>
        <source>Data Sources</source>
        <translation>数据源</translation>
    </message>
    <message>
        <source>Variables</source>
        <translation>变量</translation>
    </message>
    <message>
        <source>System Variables</source>
        <translation>系统变量</translation>
    </message>
    <message>
        <source>Parameters</source>
        <translation>参数</translation>
    </message>
</context>
<context>
    <name>VERDDataSourceTreeDockWidget</name>
    <message>
        <source>Data Source Manager</source>
        <translation>数据源管理器</translation>
    </message>
    <message>
        <source>Data Sources</source>
        <translation>数据源</translation>
    </message>
</context>
<context>
    <name>VERDDataSourceTypeDialogUI</name>
    <message>
        <source>Datasource type</source>
        <translation>数据源类型</translation>
    </message>
    <message>
        <source>Datasource types</source>
        <translation>数据源类型</translation>
    </message>
    <message>
        <source>SQL query</source>
        <translation>SQL 查询</translation>
    </message>
    <message>
        <source>Text</source>
        <translation>文本</translation>
    </message>
    <message>
        <source>XML</source>
        <translation>XML</translation>
    </message>
    <message>
        <source>String list</source>
        <translation>字符串列表</translation>
    </message>
    <message>
        <source>Item model</source>
        <translation>数据项模型</translation>
    </message>
    <message>
        <source>Custom</source>
        <translation>自定义</translation>
    </message>
    <message>
        <source>Create</source>
        <translation>创建</translation>
    </message>
    <message>
        <source>Cancel</source>
        <translation>取消</translation>
    </message>
</context>
<context>
    <name>VERDDetailDialog</name>
    <message>
        <source>Are you sure to remove an already existed detail section:
%1?</source>
        <translation>确定要删除已有的明细区段吗：
%1？</translation>
    </message>
    <message>
        <source>Invalid data</source>
        <translation>数据无效</translation>
    </message>
    <message>
        <source>Primary and secondary data source must be different.</source>
        <translation>主数据源和辅助数据源必须不同。</translation>
    </message>
</context>
<context>
    <name>VERDDetailDialogUI</name>
    <message>
        <source>Detail settings</source>
        <translation>明细设置</translation>
    </message>
    <message>
        <source>Details</source>
        <translation>明细</translation>
    </message>
    <message>
        <source>General</source>
        <translation>常规</translation>
    </message>
    <message>
        <source>Detail properties</source>
        <translation>明细属性</translation>
    </message>
    <message>
        <source>Detail ID</source>
        <translation>明细 ID</translation>
    </message>
    <message>
        <source>Height</source>
        <translation>高度</translation>
    </message>
    <message>
        <source> mm</source>
        <translation> mm</translation>
    </message>
    <message>
        <source>Data source</source>
        <translation>数据源</translation>
    </message>
    <message>
        <source>Page break</source>
        <translation>分页</translation>
    </message>
    <message>
        <source>Break condition (logical expression)</source>
        <translation>分页条件（逻辑表达式）</translation>
    </message>
    <message>
        <source>Starts on new page</source>
        <translation>从新页开始</translation>
    </message>
    <message>
        <source>Special</source>
        <translation>特殊</translation>
    </message>
    <message>
        <source>Secondary data source</source>
        <translation>辅助数据源</translation>
    </message>
    <message>
        <source>Alternating rows</source>
        <translation>交替行</translation>
    </message>
    <message>
        <source>Alternating mode</source>
        <translation>交替模式</translation>
    </message>
    <message>
        <source>Disabled</source>
        <translation>禁用</translation>
    </message>
    <message>
        <source>Odd rows</source>
        <translation>奇数行</translation>
    </message>
    <message>
        <source>Even rows</source>
        <translation>偶数行</translation>
    </message>
    <message>
        <source>Use default background color</source>
        <translation>使用默认背景色</translation>
    </message>
    <message>
        <source>Background color</source>
        <translation>背景色</translation>
    </message>
    <message>
        <source>Groups...</source>
        <translation>分组...</translation>
    </message>
</context>
<context>
    <name>VERDDocument</name>
    <message>
        <source>All that is drawn on these sections will be removed:%1</source>
        <translation>这些区段上的所有内容都将被删除：%1</translation>
    </message>
    <message>
        <source>&apos;%1&apos; has been modified.
Do you want to save your changes?</source>
        <translation>“%1”已被修改。
是否保存更改？</translation>
    </message>
    <message>
        <source>%1 has been changed elsewhere since it was opened here.
Do you want to replace it?</source>
        <translation>%1 在此处打开后已在别处被修改。
要替换它吗？</translation>
    </message>
</context>
<context>
    <name>VERDExpressionBuilderDialog</name>
    <message>
        <source>Expression Builder</source>
        <translation>表达式生成器</translation>
    </message>
    <message>
        <source>Field source type:</source>
        <translation>字段来源类型：</translation>
    </message>
    <message>
        <source>Data source:</source>
        <translation>数据源：</translation>
    </message>
    <message>
        <source>Data source function:</source>
        <translation>数据源函数：</translation>
    </message>
    <message>
        <source>Column:</source>
        <translation>列：</translation>
    </message>
    <message>
        <source>Value function:</source>
        <translation>值函数：</translation>
    </message>
    <message>
        <source>Variable:</source>
        <translation>变量：</translation>
    </message>
    <message>
        <source>Parameter:</source>
        <translation>参数：</translation>
    </message>
    <message>
        <source>Data Sources</source>
        <translation>数据源</translation>
    </message>
    <message>
        <source>Role:</source>
        <translation>角色：</translation>
    </message>
    <message>
        <source>Clear</source>
        <translation>清除</translation>
    </message>
</context>
<context>
    <name>VERDFieldExpWidgetUI</name>
    <message>
        <source>Form</source>
        <translation>表单</translation>
    </message>
    <message>
        <source>Build expression...</source>
        <translation>生成表达式...</translation>
    </message>
</context>
<context>
    <name>VERDFieldPropDialog</name>
    <message>
        <source>Field settings. ID:%1</source>
        <translation>字段设置。ID：%1</translation>
    </message>
    <message>
        <source>Field</source>
        <translation>字段</translation>
    </message>
</context>
<context>
    <name>VERDFieldPropDialogUI</name>
    <message>
        <source>Field properties</source>
        <translation>字段属性</translation>
    </message>
    <message>
        <source>Field source type:</source>
        <translation>字段来源类型：</translation>
    </message>
    <message>
        <source>Data type:</source>
        <translation>数据类型：</translation>
    </message>
    <message>
        <source>Text</source>
        <translation>文本</translation>
    </message>
    <message>
        <source>Numeric</source>
        <translation>数字</translation>
    </message>
    <message>
        <source>Date</source>
        <translation>日期</translation>
    </message>
    <message>
        <source>DateTime</source>
        <translation>日期时间</translation>
    </message>
    <message>
        <source>Time</source>
        <translation>时间</translation>
    </message>
    <message>
        <source>Boolean</source>
        <translation>布尔值</translation>
    </message>
    <message>
        <source>General</source>
        <translation>常规</translation>
    </message>
    <message>
        <source>Options</source>
        <translation>选项</translation>
    </message>
    <message>
        <source>Number formating</source>
        <translation>数字格式化</translation>
    </message>
    <message>
        <source>Use localized settings</source>
        <translation>使用区域设置</translation>
    </message>
    <message>
        <source>Blank if value equals zero</source>
        <translation>值为零时留空</translation>
    </message>
    <message>
        <source>Decimals</source>
        <translation>小数</translation>
    </message>
    <message>
        <source>Decimal precision</source>
        <translation>小数位数</translation>
    </message>
    <message>
        <source>Field width</source>
        <translation>字段宽度</translation>
    </message>
    <message>
        <source>Auto</source>
        <translation>自动</translation>
    </message>
    <message>
        <source>Format character</source>
        <translation>格式字符</translation>
    </message>
    <message>
        <source>Date/Time</source>
        <translation>日期/时间</translation>
    </message>
    <message>
        <source>Date / DateTime format:</source>
        <translation>日期/日期时间格式：</translation>
    </message>
</context>
<context>
    <name>VERDFillPatternCombo</name>
    <message>
        <source>No fill</source>
        <translation>无填充</translation>
    </message>
    <message>
        <source>Solid</source>
        <translation>实心</translation>
    </message>
    <message>
        <source>Dense1</source>
        <translation>密度 1</translation>
    </message>
    <message>
        <source>Dense2</source>
        <translation>密度 2</translation>
    </message>
    <message>
        <source>Dense3</source>
        <translation>密度 3</translation>
    </message>
    <message>
        <source>Dense4</source>
        <translation>密度 4</translation>
    </message>
    <message>
        <source>Dense5</source>
        <translation>密度 5</translation>
    </message>
    <message>
        <source>Dense6</source>
        <translation>密度 6</translation>
    </message>
    <message>
        <source>Dense7</source>
        <translation>密度 7</translation>
    </message>
    <message>
        <source>Horizontal</source>
        <translation>水平线</translation>
    </message>
    <message>
        <source>Vertical</source>
        <translation>垂直线</translation>
    </message>
    <message>
        <source>Cross</source>
        <translation>十字线</translation>
    </message>
    <message>
        <source>B.diagonal</source>
        <translation>上斜线</translation>
    </message>
    <message>
        <source>F.diagonal</source>
        <translation>下斜线</translation>
    </message>
    <message>
        <source>Diagonal cross</source>
        <translation>交叉斜线</translation>
    </message>
    <message>
        <source>Linear gradient</source>
        <translation>线性渐变</translation>
    </message>
    <message>
        <source>Concial gradient</source>
        <translation>锥形渐变</translation>
    </message>
    <message>
        <source>Radial gradient</source>
        <translation>径向渐变</translation>
    </message>
    <message>
        <source>Texture</source>
        <translation>纹理</translation>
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
    <name>VERDGraphPropDialogUI</name>
    <message>
        <source>Graph/Custom item properties</source>
        <translation>图形/自定义元素属性</translation>
    </message>
    <message>
        <source>Graph/Custom item</source>
        <translation>图形/自定义元素</translation>
    </message>
    <message>
        <source>Item resource:</source>
        <translation>元素来源：</translation>
    </message>
    <message>
        <source>Class ID:</source>
        <translation>类 ID：</translation>
    </message>
    <message>
        <source>Datasource column:</source>
        <translation>数据源列：</translation>
    </message>
    <message>
        <source>Graph/Item static definition:</source>
        <translation>图形/元素静态定义：</translation>
    </message>
</context>
<context>
    <name>VERDGroupDialog</name>
    <message>
        <source>Data grouping [%1]</source>
        <translation>数据分组 [%1]</translation>
    </message>
    <message>
        <source>Group%1</source>
        <translation>Group%1</translation>
    </message>
    <message>
        <source>Are you sure to remove group(s):%1?</source>
        <translation>确定要删除以下分组吗：%1？</translation>
    </message>
</context>
<context>
    <name>VERDGroupDialogUI</name>
    <message>
        <source>Dialog</source>
        <translation>对话框</translation>
    </message>
    <message>
        <source>Groups</source>
        <translation>分组</translation>
    </message>
    <message>
        <source>Group settings</source>
        <translation>分组设置</translation>
    </message>
    <message>
        <source>Identify</source>
        <translation>标识</translation>
    </message>
    <message>
        <source>Group ID</source>
        <translation>分组 ID</translation>
    </message>
    <message>
        <source>Group expression</source>
        <translation>分组表达式</translation>
    </message>
    <message>
        <source>Header and Footer</source>
        <translation>分组页眉和分组页脚</translation>
    </message>
    <message>
        <source>Group header</source>
        <translation>分组页眉</translation>
    </message>
    <message>
        <source> mm</source>
        <translation> mm</translation>
    </message>
    <message>
        <source>Group footer</source>
        <translation>分组页脚</translation>
    </message>
    <message>
        <source>Reprint header on new page</source>
        <translation>在新页上重复打印分组页眉</translation>
    </message>
    <message>
        <source>Page break</source>
        <translation>分页</translation>
    </message>
    <message>
        <source>Break condition (logical expression)</source>
        <translation>分页条件（逻辑表达式）</translation>
    </message>
    <message>
        <source>Always starts on new page</source>
        <translation>总是从新页开始</translation>
    </message>
    <message>
        <source>Reset variables</source>
        <translation>重置变量</translation>
    </message>
</context>
<context>
    <name>VERDImagePropDialog</name>
    <message>
        <source>Select SVG file</source>
        <translation>选择 SVG 文件</translation>
    </message>
    <message>
        <source>Select image file</source>
        <translation>选择图像文件</translation>
    </message>
    <message>
        <source>Images (*.png *.jpg *.jpeg *.gif *.xpm *.bmp *.pbm *.ppm *.tiff *.svg)</source>
        <translation>图像 (*.png *.jpg *.jpeg *.gif *.xpm *.bmp *.pbm *.ppm *.tiff *.svg)</translation>
    </message>
    <message>
        <source>SVG files (*.svg *.SVG)</source>
        <translation>SVG 文件 (*.svg *.SVG)</translation>
    </message>
</context>
<context>
    <name>VERDImagePropDialogUI</name>
    <message>
        <source>Image properties</source>
        <translation>图像属性</translation>
    </message>
    <message>
        <source>Source</source>
        <translation>来源</translation>
    </message>
    <message>
        <source>Format</source>
        <translation>格式</translation>
    </message>
    <message>
        <source>Image format:</source>
        <translation>图像格式：</translation>
    </message>
    <message>
        <source>Native/Binary</source>
        <translation>原生/二进制</translation>
    </message>
    <message>
        <source>Base64 encoded</source>
        <translation>Base64 编码</translation>
    </message>
    <message>
        <source>SVG format</source>
        <translation>SVG 格式</translation>
    </message>
    <message>
        <source>Pin to right</source>
        <translation>固定到右侧</translation>
    </message>
    <message>
        <source>Horizontal alignment:</source>
        <translation>水平对齐：</translation>
    </message>
    <message>
        <source>Left</source>
        <translation>左</translation>
    </message>
    <message>
        <source>Center</source>
        <translation>居中</translation>
    </message>
    <message>
        <source>Right</source>
        <translation>右</translation>
    </message>
    <message>
        <source>HTML width:</source>
        <translation>HTML 宽度：</translation>
    </message>
    <message>
        <source>Vertical alignment:</source>
        <translation>垂直对齐：</translation>
    </message>
    <message>
        <source>Top</source>
        <translation>上</translation>
    </message>
    <message>
        <source>Bottom</source>
        <translation>下</translation>
    </message>
    <message>
        <source>HTML height:</source>
        <translation>HTML 高度：</translation>
    </message>
    <message>
        <source>Scale</source>
        <translation>缩放</translation>
    </message>
    <message>
        <source>Aspect ratio</source>
        <translation>宽高比</translation>
    </message>
    <message>
        <source>Keep aspect ratio</source>
        <translation>保持宽高比</translation>
    </message>
    <message>
        <source>Keep aspect ratio by expanding</source>
        <translation>扩展以保持宽高比</translation>
    </message>
    <message>
        <source>Ignore aspect ratio</source>
        <translation>忽略宽高比</translation>
    </message>
    <message>
        <source>Transformation</source>
        <translation>变换</translation>
    </message>
    <message>
        <source>Off (fast)</source>
        <translation>关闭（快）</translation>
    </message>
    <message>
        <source>Smooth transformation (slow)</source>
        <translation>平滑变换（慢）</translation>
    </message>
    <message>
        <source>Preview</source>
        <translation>预览</translation>
    </message>
    <message>
        <source>IMAGE</source>
        <translation>图像</translation>
    </message>
</context>
<context>
    <name>VERDInsertItemCommand</name>
    <message>
        <source>This report item is not supported in this section.</source>
        <translation>此区段不支持该报表元素。</translation>
    </message>
    <message>
        <source>Field</source>
        <translation>字段</translation>
    </message>
</context>
<context>
    <name>VERDItemSourcePanel</name>
    <message>
        <source>Item source</source>
        <translation>元素来源</translation>
    </message>
    <message>
        <source>Item source type:</source>
        <translation>来源类型：</translation>
    </message>
    <message>
        <source>Expression:</source>
        <translation>表达式：</translation>
    </message>
    <message>
        <source>Error</source>
        <translation>错误</translation>
    </message>
    <message>
        <source>Cannot read %1.</source>
        <translation>无法读取 %1。</translation>
    </message>
</context>
<context>
    <name>VERDItemSourceSelector</name>
    <message>
        <source>Form</source>
        <translation>表单</translation>
    </message>
    <message>
        <source>Source Type:</source>
        <translation>来源类型：</translation>
    </message>
    <message>
        <source>Data Type:</source>
        <translation>数据类型：</translation>
    </message>
    <message>
        <source>Location:</source>
        <translation>位置：</translation>
    </message>
</context>
<context>
    <name>VERDItemSourceTypeCombo</name>
    <message>
        <source>Static</source>
        <translation>静态</translation>
    </message>
    <message>
        <source>Data source</source>
        <translation>数据源</translation>
    </message>
    <message>
        <source>File</source>
        <translation>文件</translation>
    </message>
    <message>
        <source>File name from data source</source>
        <translation>来自数据源的文件名</translation>
    </message>
    <message>
        <source>Parameter</source>
        <translation>参数</translation>
    </message>
    <message>
        <source>URL</source>
        <translation>URL</translation>
    </message>
    <message>
        <source>URL from data source</source>
        <translation>来自数据源的 URL</translation>
    </message>
    <message>
        <source>Internal document</source>
        <translation>内部文档</translation>
    </message>
    <message>
        <source>Variable</source>
        <translation>变量</translation>
    </message>
    <message>
        <source>System variable</source>
        <translation>系统变量</translation>
    </message>
    <message>
        <source>Script expression</source>
        <translation>脚本表达式</translation>
    </message>
    <message>
        <source>Template</source>
        <translation>模板</translation>
    </message>
    <message>
        <source>File name</source>
        <translation>文件名</translation>
    </message>
    <message>
        <source>Data source column</source>
        <translation>数据源列</translation>
    </message>
    <message>
        <source>Parameter ID</source>
        <translation>参数 ID</translation>
    </message>
    <message>
        <source>Source URL</source>
        <translation>来源 URL</translation>
    </message>
    <message>
        <source>Internal content ID:</source>
        <translation>内部内容 ID：</translation>
    </message>
    <message>
        <source>Variable ID</source>
        <translation>变量 ID</translation>
    </message>
    <message>
        <source>System Var.ID</source>
        <translation>系统变量 ID</translation>
    </message>
    <message>
        <source>Template expression</source>
        <translation>模板表达式</translation>
    </message>
</context>
<context>
    <name>VERDLabelOptWidgetUI</name>
    <message>
        <source>Form</source>
        <translation>表单</translation>
    </message>
    <message>
        <source>Description / title:</source>
        <translation>描述/标题：</translation>
    </message>
    <message>
        <source>Template arg() string:</source>
        <translation>模板 arg() 字符串：</translation>
    </message>
    <message>
        <source>Background mode:</source>
        <translation>背景模式：</translation>
    </message>
    <message>
        <source>Transparent</source>
        <translation>透明</translation>
    </message>
    <message>
        <source>Filled background</source>
        <translation>填充背景</translation>
    </message>
    <message>
        <source>Background color:</source>
        <translation>背景色：</translation>
    </message>
    <message>
        <source>Word wrapping</source>
        <translation>自动换行</translation>
    </message>
    <message>
        <source>Background only in Designer</source>
        <translation>仅在设计器中显示背景</translation>
    </message>
    <message>
        <source>Automatic height</source>
        <translation>自动高度</translation>
    </message>
    <message>
        <source>Pin to left</source>
        <translation>固定到左侧</translation>
    </message>
    <message>
        <source>Hide repeated values</source>
        <translation>隐藏重复值</translation>
    </message>
    <message>
        <source>Pin to right</source>
        <translation>固定到右侧</translation>
    </message>
</context>
<context>
    <name>VERDLabelPropDialog</name>
    <message>
        <source>Label</source>
        <translation>标签</translation>
    </message>
</context>
<context>
    <name>VERDLabelPropDialogUI</name>
    <message>
        <source>Label properties</source>
        <translation>标签属性</translation>
    </message>
    <message>
        <source>Label</source>
        <translation>标签</translation>
    </message>
    <message>
        <source>General</source>
        <translation>常规</translation>
    </message>
    <message>
        <source>Text</source>
        <translation>文本</translation>
    </message>
</context>
<context>
    <name>VERDLanguage</name>
    <message>
        <source>Default</source>
        <translation>默认</translation>
    </message>
    <message>
        <source>Abkhazian</source>
        <translation>阿布哈兹语</translation>
    </message>
    <message>
        <source>Afar</source>
        <translation>阿法尔语</translation>
    </message>
    <message>
        <source>Afrikaans</source>
        <translation>南非荷兰语</translation>
    </message>
    <message>
        <source>Akan</source>
        <translation>阿坎语</translation>
    </message>
    <message>
        <source>Albanian</source>
        <translation>阿尔巴尼亚语</translation>
    </message>
    <message>
        <source>Amharic</source>
        <translation>阿姆哈拉语</translation>
    </message>
    <message>
        <source>Arabic</source>
        <translation>阿拉伯语</translation>
    </message>
    <message>
        <source>Aragonese</source>
        <translation>阿拉贡语</translation>
    </message>
    <message>
        <source>Armenian</source>
        <translation>亚美尼亚语</translation>
    </message>
    <message>
        <source>Assamese</source>
        <translation>阿萨姆语</translation>
    </message>
    <message>
        <source>Avaric</source>
        <translation>阿瓦尔语</translation>
    </message>
    <message>
        <source>Avestan</source>
        <translation>阿维斯陀语</translation>
    </message>
    <message>
        <source>Aymara</source>
        <translation>艾马拉语</translation>
    </message>
    <message>
        <source>Azerbaijani</source>
        <translation>阿塞拜疆语</translation>
    </message>
    <message>
        <source>Bambara</source>
        <translation>班巴拉语</translation>
    </message>
    <message>
        <source>Bashkir</source>
        <translation>巴什基尔语</translation>
    </message>
    <message>
        <source>Basque</source>
        <translation>巴斯克语</translation>
    </message>
    <message>
        <source>Belarusian</source>
        <translation>白俄罗斯语</translation>
    </message>
    <message>
        <source>Bengali</source>
        <translation>孟加拉语</translation>
    </message>
    <message>
        <source>Bihari</source>
        <translation>比哈尔语</translation>
    </message>
    <message>
        <source>Bislama</source>
        <translation>比斯拉玛语</translation>
    </message>
    <message>
        <source>Bosnian</source>
        <translation>波斯尼亚语</translation>
    </message>
    <message>
        <source>Breton</source>
        <translation>布列塔尼语</translation>
    </message>
    <message>
        <source>Bulgarian</source>
        <translation>保加利亚语</translation>
    </message>
    <message>
        <source>Burmese</source>
        <translation>缅甸语</translation>
    </message>
    <message>
        <source>Catalan, Valencian</source>
        <translation>加泰罗尼亚语</translation>
    </message>
    <message>
        <source>Central Khmer</source>
        <translation>高棉语</translation>
    </message>
    <message>
        <source>Chamorro</source>
        <translation>查莫罗语</translation>
    </message>
    <message>
        <source>Chechen</source>
        <translation>车臣语</translation>
    </message>
    <message>
        <source>Chichewa, Chewa, Nyanja</source>
        <translation>尼扬贾语</translation>
    </message>
    <message>
        <source>Chinese</source>
        <translation>汉语</translation>
    </message>
    <message>
        <source>Chuvash</source>
        <translation>楚瓦什语</translation>
    </message>
    <message>
        <source>Cornish</source>
        <translation>康沃尔语</translation>
    </message>
    <message>
        <source>Corsican</source>
        <translation>科西嘉语</translation>
    </message>
    <message>
        <source>Cree</source>
        <translation>克里语</translation>
    </message>
    <message>
        <source>Croatian</source>
        <translation>克罗地亚语</translation>
    </message>
    <message>
        <source>Czech</source>
        <translation>捷克语</translation>
    </message>
    <message>
        <source>Danish</source>
        <translation>丹麦语</translation>
    </message>
    <message>
        <source>Divehi, Dhivehi, Maldivian</source>
        <translation>迪维希语</translation>
    </message>
    <message>
        <source>Dutch, Flemish</source>
        <translation>荷兰语</translation>
    </message>
    <message>
        <source>Dzongkha</source>
        <translation>不丹语</translation>
    </message>
    <message>
        <source>English</source>
        <translation>英语</translation>
    </message>
    <message>
        <source>Esperanto</source>
        <translation>世界语</translation>
    </message>
    <message>
        <source>Estonian</source>
        <translation>爱沙尼亚语</translation>
    </message>
    <message>
        <source>Ewe</source>
        <translation>埃维语</translation>
    </message>
    <message>
        <source>Faroese</source>
        <translation>法罗语</translation>
    </message>
    <message>
        <source>Fijian</source>
        <translation>斐济语</translation>
    </message>
    <message>
        <source>Finnish</source>
        <translation>芬兰语</translation>
    </message>
    <message>
        <source>French</source>
        <translation>法语</translation>
    </message>
    <message>
        <source>Fulah</source>
        <translation>富拉语</translation>
    </message>
    <message>
        <source>Gaelic, Scottish Gaelic</source>
        <translation>苏格兰盖尔语</translation>
    </message>
    <message>
        <source>Galician</source>
        <translation>加利西亚语</translation>
    </message>
    <message>
        <source>Ganda</source>
        <translation>干达语</translation>
    </message>
    <message>
        <source>Georgian</source>
        <translation>格鲁吉亚语</translation>
    </message>
    <message>
        <source>German</source>
        <translation>德语</translation>
    </message>
    <message>
        <source>Guaraní</source>
        <translation>瓜拉尼语</translation>
    </message>
    <message>
        <source>Gujarati</source>
        <translation>古吉拉特语</translation>
    </message>
    <message>
        <source>Haitian, Haitian Creole</source>
        <translation>海地克里奥尔语</translation>
    </message>
    <message>
        <source>Hausa</source>
        <translation>豪萨语</translation>
    </message>
    <message>
        <source>Hebrew</source>
        <translation>希伯来语</translation>
    </message>
    <message>
        <source>Hindi</source>
        <translation>印地语</translation>
    </message>
    <message>
        <source>Hiri Motu</source>
        <translation>希里莫图语</translation>
    </message>
    <message>
        <source>Hungarian</source>
        <translation>匈牙利语</translation>
    </message>
    <message>
        <source>Icelandic</source>
        <translation>冰岛语</translation>
    </message>
    <message>
        <source>Ido</source>
        <translation>伊多语</translation>
    </message>
    <message>
        <source>Igbo</source>
        <translation>伊博语</translation>
    </message>
    <message>
        <source>Indonesian</source>
        <translation>印尼语</translation>
    </message>
    <message>
        <source>Interlingua (IALA)</source>
        <translation>国际语（IALA）</translation>
    </message>
    <message>
        <source>Interlingue, Occidental</source>
        <translation>西方国际语</translation>
    </message>
    <message>
        <source>Inuktitut</source>
        <translation>因纽特语</translation>
    </message>
    <message>
        <source>Inupiaq</source>
        <translation>依努庇克语</translation>
    </message>
    <message>
        <source>Irish</source>
        <translation>爱尔兰语</translation>
    </message>
    <message>
        <source>Italian</source>
        <translation>意大利语</translation>
    </message>
    <message>
        <source>Japanese</source>
        <translation>日语</translation>
    </message>
    <message>
        <source>Javanese</source>
        <translation>爪哇语</translation>
    </message>
    <message>
        <source>Kalaallisut, Greenlandic</source>
        <translation>格陵兰语</translation>
    </message>
    <message>
        <source>Kannada</source>
        <translation>卡纳达语</translation>
    </message>
    <message>
        <source>Kanuri</source>
        <translation>卡努里语</translation>
    </message>
    <message>
        <source>Kashmiri</source>
        <translation>克什米尔语</translation>
    </message>
    <message>
        <source>Kazakh</source>
        <translation>哈萨克语</translation>
    </message>
    <message>
        <source>Kikuyu, Gikuyu</source>
        <translation>基库尤语</translation>
    </message>
    <message>
        <source>Kinyarwanda</source>
        <translation>基尼阿万达语</translation>
    </message>
    <message>
        <source>Kirghiz, Kyrgyz</source>
        <translation>吉尔吉斯语</translation>
    </message>
    <message>
        <source>Komi</source>
        <translation>科米语</translation>
    </message>
    <message>
        <source>Kongo</source>
        <translation>刚果语</translation>
    </message>
    <message>
        <source>Korean</source>
        <translation>韩语</translation>
    </message>
    <message>
        <source>Kurdish</source>
        <translation>库尔德语</translation>
    </message>
    <message>
        <source>Kwanyama, Kuanyama</source>
        <translation>宽亚玛语</translation>
    </message>
    <message>
        <source>Lao</source>
        <translation>老挝语</translation>
    </message>
    <message>
        <source>Latin</source>
        <translation>拉丁语</translation>
    </message>
    <message>
        <source>Latvian</source>
        <translation>拉脱维亚语</translation>
    </message>
    <message>
        <source>Limburgish, Limburgan, Limburger</source>
        <translation>林堡语</translation>
    </message>
    <message>
        <source>Lingala</source>
        <translation>林加拉语</translation>
    </message>
    <message>
        <source>Lithuanian</source>
        <translation>立陶宛语</translation>
    </message>
    <message>
        <source>Luba-Katanga</source>
        <translation>卢巴-加丹加语</translation>
    </message>
    <message>
        <source>Luxembourgish, Letzeburgesch</source>
        <translation>卢森堡语</translation>
    </message>
    <message>
        <source>Macedonian</source>
        <translation>马其顿语</translation>
    </message>
    <message>
        <source>Malagasy</source>
        <translation>马达加斯加语</translation>
    </message>
    <message>
        <source>Malay</source>
        <translation>马来语</translation>
    </message>
    <message>
        <source>Malayalam</source>
        <translation>马拉雅拉姆语</translation>
    </message>
    <message>
        <source>Maltese</source>
        <translation>马耳他语</translation>
    </message>
    <message>
        <source>Manx</source>
        <translation>马恩岛语</translation>
    </message>
    <message>
        <source>Māori</source>
        <translation>毛利语</translation>
    </message>
    <message>
        <source>Marathi</source>
        <translation>马拉提语</translation>
    </message>
    <message>
        <source>Marshallese</source>
        <translation>马绍尔语</translation>
    </message>
    <message>
        <source>Modern Greek</source>
        <translation>现代希腊语</translation>
    </message>
    <message>
        <source>Modern Hebrew</source>
        <translation>现代希伯来语</translation>
    </message>
    <message>
        <source>Mongolian</source>
        <translation>蒙古语</translation>
    </message>
    <message>
        <source>Nauru</source>
        <translation>瑙鲁语</translation>
    </message>
    <message>
        <source>Navajo, Navaho</source>
        <translation>纳瓦霍语</translation>
    </message>
    <message>
        <source>Ndonga</source>
        <translation>恩敦加语</translation>
    </message>
    <message>
        <source>Nepali</source>
        <translation>尼泊尔语</translation>
    </message>
    <message>
        <source>North Ndebele</source>
        <translation>北恩德贝勒语</translation>
    </message>
    <message>
        <source>Northern Sami</source>
        <translation>北萨米语</translation>
    </message>
    <message>
        <source>Norwegian</source>
        <translation>挪威语</translation>
    </message>
    <message>
        <source>Norwegian Bokmål</source>
        <translation>挪威布克莫尔语</translation>
    </message>
    <message>
        <source>Norwegian Nynorsk</source>
        <translation>新挪威语</translation>
    </message>
    <message>
        <source>Occitan (after 1500)</source>
        <translation>奥克语</translation>
    </message>
    <message>
        <source>Ojibwa</source>
        <translation>奥杰布瓦语</translation>
    </message>
    <message>
        <source>Oriya</source>
        <translation>奥利亚语</translation>
    </message>
    <message>
        <source>Oromo</source>
        <translation>奥洛莫语</translation>
    </message>
    <message>
        <source>Ossetian, Ossetic</source>
        <translation>奥塞梯语</translation>
    </message>
    <message>
        <source>Pāli</source>
        <translation>巴利语</translation>
    </message>
    <message>
        <source>Panjabi, Punjabi</source>
        <translation>旁遮普语</translation>
    </message>
    <message>
        <source>Pashto, Pushto</source>
        <translation>普什图语</translation>
    </message>
    <message>
        <source>Persian</source>
        <translation>波斯语</translation>
    </message>
    <message>
        <source>Polish</source>
        <translation>波兰语</translation>
    </message>
    <message>
        <source>Portuguese</source>
        <translation>葡萄牙语</translation>
    </message>
    <message>
        <source>Quechua</source>
        <translation>凯楚亚语</translation>
    </message>
    <message>
        <source>Romanian, Moldavian, Moldovan</source>
        <translation>罗马尼亚语</translation>
    </message>
    <message>
        <source>Romansh</source>
        <translation>利托-罗曼语</translation>
    </message>
    <message>
        <source>Rundi</source>
        <translation>基隆迪语</translation>
    </message>
    <message>
        <source>Russian</source>
        <translation>俄语</translation>
    </message>
    <message>
        <source>Samoan</source>
        <translation>萨摩亚语</translation>
    </message>
    <message>
        <source>Sango</source>
        <translation>桑戈语</translation>
    </message>
    <message>
        <source>Sanskrit</source>
        <translation>梵语</translation>
    </message>
    <message>
        <source>Sardinian</source>
        <translation>撒丁语</translation>
    </message>
    <message>
        <source>Serbian</source>
        <translation>塞尔维亚语</translation>
    </message>
    <message>
        <source>Shona</source>
        <translation>绍纳语</translation>
    </message>
    <message>
        <source>Sichuan Yi, Nuosu</source>
        <translation>四川彝语</translation>
    </message>
    <message>
        <source>Sindhi</source>
        <translation>信德语</translation>
    </message>
    <message>
        <source>Sinhala, Sinhalese</source>
        <translation>僧加罗语</translation>
    </message>
    <message>
        <source>Slavic, Old Slavonic</source>
        <translation>古斯拉夫语</translation>
    </message>
    <message>
        <source>Slovak</source>
        <translation>斯洛伐克语</translation>
    </message>
    <message>
        <source>Slovene</source>
        <translation>斯洛文尼亚语</translation>
    </message>
    <message>
        <source>Somali</source>
        <translation>索马里语</translation>
    </message>
    <message>
        <source>South Ndebele</source>
        <translation>南恩德贝勒语</translation>
    </message>
    <message>
        <source>Southern Sotho</source>
        <translation>南索托语</translation>
    </message>
    <message>
        <source>Spanish, Castilian</source>
        <translation>西班牙语</translation>
    </message>
    <message>
        <source>Sundanese</source>
        <translation>巽他语</translation>
    </message>
    <message>
        <source>Swahili</source>
        <translation>斯瓦希里语</translation>
    </message>
    <message>
        <source>Swati</source>
        <translation>斯瓦特语</translation>
    </message>
    <message>
        <source>Swedish</source>
        <translation>瑞典语</translation>
    </message>
    <message>
        <source>Tagalog</source>
        <translation>塔加洛语</translation>
    </message>
    <message>
        <source>Tahitian</source>
        <translation>塔希提语</translation>
    </message>
    <message>
        <source>Tajik</source>
        <translation>塔吉克语</translation>
    </message>
    <message>
        <source>Tamil</source>
        <translation>泰米尔语</translation>
    </message>
    <message>
        <source>Tatar</source>
        <translation>塔塔尔语</translation>
    </message>
    <message>
        <source>Telugu</source>
        <translation>泰卢固语</translation>
    </message>
    <message>
        <source>Thai</source>
        <translation>泰语</translation>
    </message>
    <message>
        <source>Tibetan</source>
        <translation>藏语</translation>
    </message>
    <message>
        <source>Tigrinya</source>
        <translation>提格里尼亚语</translation>
    </message>
    <message>
        <source>Tonga (Tonga Islands)</source>
        <translation>汤加语 (汤加岛)</translation>
    </message>
    <message>
        <source>Tsonga</source>
        <translation>宗加语</translation>
    </message>
    <message>
        <source>Tswana</source>
        <translation>塞茨瓦纳语</translation>
    </message>
    <message>
        <source>Turkish</source>
        <translation>土耳其语</translation>
    </message>
    <message>
        <source>Turkmen</source>
        <translation>土库曼语</translation>
    </message>
    <message>
        <source>Twi</source>
        <translation>特威语</translation>
    </message>
    <message>
        <source>Uighur, Uyghur</source>
        <translation>维吾尔语</translation>
    </message>
    <message>
        <source>Ukrainian</source>
        <translation>乌克兰语</translation>
    </message>
    <message>
        <source>Urdu</source>
        <translation>乌尔都语</translation>
    </message>
    <message>
        <source>Uzbek</source>
        <translation>乌兹别克语</translation>
    </message>
    <message>
        <source>Venda</source>
        <translation>文达语</translation>
    </message>
    <message>
        <source>Vietnamese</source>
        <translation>越南语</translation>
    </message>
    <message>
        <source>Volapük</source>
        <translation>沃拉普克语</translation>
    </message>
    <message>
        <source>Walloon</source>
        <translation>沃伦语</translation>
    </message>
    <message>
        <source>Welsh</source>
        <translation>威尔士语</translation>
    </message>
    <message>
        <source>Western Frisian</source>
        <translation>弗里西亚语</translation>
    </message>
    <message>
        <source>Wolof</source>
        <translation>沃洛夫语</translation>
    </message>
    <message>
        <source>Xhosa</source>
        <translation>科萨语</translation>
    </message>
    <message>
        <source>Yiddish</source>
        <translation>依地语</translation>
    </message>
    <message>
        <source>Yoruba</source>
        <translation>约鲁巴语</translation>
    </message>
    <message>
        <source>Zhuang, Chuang</source>
        <translation>壮语</translation>
    </message>
    <message>
        <source>Zulu</source>
        <translation>祖鲁语</translation>
    </message>
</context>
<context>
    <name>VERDLineStyleCombo</name>
    <message>
        <source>No pen</source>
        <translation>无线条</translation>
    </message>
    <message>
        <source>Solid</source>
        <translation>实线</translation>
    </message>
    <message>
        <source>Dash</source>
        <translation>虚线</translation>
    </message>
    <message>
        <source>Dot</source>
        <translation>点线</translation>
    </message>
    <message>
        <source>Dash dot</source>
        <translation>点划线</translation>
    </message>
    <message>
        <source>Dash dot dot</source>
        <translation>双点划线</translation>
    </message>
    <message>
        <source>Custom dash</source>
        <translation>自定义虚线</translation>
    </message>
</context>
<context>
    <name>VERDLineStyleEditor</name>
    <message>
        <source>Enabled</source>
        <translation>启用</translation>
    </message>
    <message>
        <source> mm</source>
        <translation> mm</translation>
    </message>
</context>
<context>
    <name>VERDListDialog</name>
    <message>
        <source>Error</source>
        <translation>错误</translation>
    </message>
    <message>
        <source>The ID %1 is used more than once.</source>
        <translation>ID %1 被重复使用。</translation>
    </message>
    <message>
        <source>Remove warning</source>
        <translation>删除警告</translation>
    </message>
</context>
<context>
    <name>VERDMainWindow</name>
    <message>
        <source>report%1.vrz</source>
        <translation>报表%1.vrz</translation>
    </message>
    <message>
        <source>Open report file</source>
        <translation>打开报表文件</translation>
    </message>
    <message>
        <source>File loaded</source>
        <translation>文件已加载</translation>
    </message>
    <message>
        <source>File saved</source>
        <translation>文件已保存</translation>
    </message>
    <message>
        <source>Save As</source>
        <translation>另存为</translation>
    </message>
    <message>
        <source>%1 already exists.
Do you want to replace it?</source>
        <translation>%1 已存在。
是否替换？</translation>
    </message>
    <message>
        <source>&amp;%1 %2</source>
        <translation>&amp;%1 %2</translation>
    </message>
    <message>
        <source>Cannot open report recently from database</source>
        <translation>无法从最近列表打开数据库中的报表</translation>
    </message>
    <message>
        <source>%1 %2</source>
        <translation>%1 %2</translation>
    </message>
    <message>
        <source>About</source>
        <translation>关于</translation>
    </message>
    <message>
        <source>Application for designing VERadizo files</source>
        <translation>用于设计 VERadizo 文件的应用程序</translation>
    </message>
    <message>
        <source>Geometry editor</source>
        <translation>几何编辑器</translation>
    </message>
    <message>
        <source>Show geometry editor</source>
        <translation>显示几何编辑器</translation>
    </message>
    <message>
        <source>Datasource manager</source>
        <translation>数据源管理器</translation>
    </message>
    <message>
        <source>Enable/Disable Datasource manager</source>
        <translation>显示或隐藏数据源管理器</translation>
    </message>
    <message>
        <source>%1 is open.
Close it before you replace it, or choose another name.</source>
        <translation>%1 已打开。
请先将其关闭再替换，或选择其他名称。</translation>
    </message>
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
    <name>VERDOneColumn</name>
    <message>
        <source>To calculate, write: &lt;% %1 %&gt;</source>
        <translation>要进行计算，请写：&lt;% %1 %&gt;</translation>
    </message>
    <message>
        <source>To calculate, give the field the source &quot;Script expression&quot;.</source>
        <translation>要进行计算，请将该字段的来源设为“脚本表达式”。</translation>
    </message>
    <message>
        <source>Warning</source>
        <translation>警告</translation>
    </message>
    <message>
        <source>Of &quot;%1&quot; only %2 is taken.</source>
        <translation>“%1”中只取 %2。</translation>
    </message>
</context>
<context>
    <name>VERDOpenFromDBDialogUI</name>
    <message>
        <source>Open report from database</source>
        <translation>从数据库打开报表</translation>
    </message>
    <message>
        <source>Connection</source>
        <translation>连接</translation>
    </message>
    <message>
        <source>Used connection:</source>
        <translation>使用的连接：</translation>
    </message>
    <message>
        <source>Report location</source>
        <translation>报表位置</translation>
    </message>
    <message>
        <source>Table name:</source>
        <translation>表名：</translation>
    </message>
    <message>
        <source>Report column name:</source>
        <translation>报表列名称：</translation>
    </message>
    <message>
        <source>Key column name:</source>
        <translation>键列名称：</translation>
    </message>
    <message>
        <source>Key value / ID:</source>
        <translation>键值 / ID：</translation>
    </message>
</context>
<context>
    <name>VERDPageDialog</name>
    <message>
        <source>Label size must be valid, please set label settings correctly.</source>
        <translation>标签大小必须有效，请正确设置标签。</translation>
    </message>
    <message>
        <source>Please name the table of contents file without a folder. It is written into %1.</source>
        <translation>请为目录文件指定不带文件夹的名称。它将写入 %1。</translation>
    </message>
    <message>
        <source>Please set the number of label rows and columns.</source>
        <translation>请设置标签的行数和列数。</translation>
    </message>
    <message>
        <source>In label mode the headers and footers are not allowed sections.</source>
        <translation>标签模式下不允许使用页眉和页脚区段。</translation>
    </message>
    <message>
        <source>Settings error</source>
        <translation>设置错误</translation>
    </message>
    <message>
        <source>Items beyond the edge of the new page, neither shown nor printed: %1.
A wider page brings them back.</source>
        <translation>超出新页面边缘、既不显示也不打印的项目：%1。
加宽页面即可恢复。</translation>
    </message>
</context>
<context>
    <name>VERDPageDialogUI</name>
    <message>
        <source>Report and page settings</source>
        <translation>报表与页面设置</translation>
    </message>
    <message>
        <source>General</source>
        <translation>常规</translation>
    </message>
    <message>
        <source>General options</source>
        <translation>常规选项</translation>
    </message>
    <message>
        <source>Report name</source>
        <translation>报表名称</translation>
    </message>
    <message>
        <source>Report type</source>
        <translation>报表类型</translation>
    </message>
    <message>
        <source>Report</source>
        <translation>报表</translation>
    </message>
    <message>
        <source>Text document</source>
        <translation>文本文档</translation>
    </message>
    <message>
        <source>Label</source>
        <translation>标签</translation>
    </message>
    <message>
        <source>File encoding</source>
        <translation>文件编码</translation>
    </message>
    <message>
        <source>Background color</source>
        <translation>背景色</translation>
    </message>
    <message>
        <source>Default Font</source>
        <translation>默认字体</translation>
    </message>
    <message>
        <source>Font family</source>
        <translation>字体</translation>
    </message>
    <message>
        <source>Point size</source>
        <translation>字号</translation>
    </message>
    <message>
        <source>Style</source>
        <translation>样式</translation>
    </message>
    <message>
        <source>Bold</source>
        <translation>粗体</translation>
    </message>
    <message>
        <source>Italic</source>
        <translation>斜体</translation>
    </message>
    <message>
        <source>Underline</source>
        <translation>下划线</translation>
    </message>
    <message>
        <source>Strikeout</source>
        <translation>删除线</translation>
    </message>
    <message>
        <source>Working mode</source>
        <translation>工作模式</translation>
    </message>
    <message>
        <source>Double pass mode</source>
        <translation>两遍处理模式</translation>
    </message>
    <message>
        <source>Data trimming</source>
        <translation>页脚和组尾显示最后打印的记录</translation>
    </message>
    <message>
        <source>Subreports start on new page</source>
        <translation>子报表从新页开始</translation>
    </message>
    <message>
        <source>Update current data source variables only</source>
        <translation>仅更新当前数据源的变量</translation>
    </message>
    <message>
        <source>Page size and margins</source>
        <translation>页面大小和页边距</translation>
    </message>
    <message>
        <source>Page size</source>
        <translation>页面大小</translation>
    </message>
    <message>
        <source>Size</source>
        <translation>大小</translation>
    </message>
    <message>
        <source>Width</source>
        <translation>宽度</translation>
    </message>
    <message>
        <source> mm</source>
        <translation> mm</translation>
    </message>
    <message>
        <source>Height</source>
        <translation>高度</translation>
    </message>
    <message>
        <source>Endless paper</source>
        <translation>连续纸</translation>
    </message>
    <message>
        <source>Margins</source>
        <translation>页边距</translation>
    </message>
    <message>
        <source>Top</source>
        <translation>上</translation>
    </message>
    <message>
        <source>Bottom</source>
        <translation>下</translation>
    </message>
    <message>
        <source>Left</source>
        <translation>左</translation>
    </message>
    <message>
        <source>Right</source>
        <translation>右</translation>
    </message>
    <message>
        <source>Orientation</source>
        <translation>方向</translation>
    </message>
    <message>
        <source>Portrait</source>
        <translation>纵向</translation>
    </message>
    <message>
        <source>Landscape</source>
        <translation>横向</translation>
    </message>
    <message>
        <source>Sections</source>
        <translation>区段</translation>
    </message>
    <message>
        <source>Headers and footers</source>
        <translation>页眉和页脚</translation>
    </message>
    <message>
        <source>Page header</source>
        <translation>页眉</translation>
    </message>
    <message>
        <source>Report header</source>
        <translation>报表页眉</translation>
    </message>
    <message>
        <source>Page footer</source>
        <translation>页脚</translation>
    </message>
    <message>
        <source>Report footer</source>
        <translation>报表页脚</translation>
    </message>
    <message>
        <source>Zone settings</source>
        <translation>区域设置</translation>
    </message>
    <message>
        <source>Zone spacing:</source>
        <translation>区域间距：</translation>
    </message>
    <message>
        <source>Page break is allowed between zones</source>
        <translation>允许在区域之间分页</translation>
    </message>
    <message>
        <source>Language</source>
        <translation>语言</translation>
    </message>
    <message>
        <source>Report languages</source>
        <translation>报表语言</translation>
    </message>
    <message>
        <source>Add</source>
        <translation>添加</translation>
    </message>
    <message>
        <source>Remove</source>
        <translation>删除</translation>
    </message>
    <message>
        <source>Up</source>
        <translation>上移</translation>
    </message>
    <message>
        <source>Down</source>
        <translation>下移</translation>
    </message>
    <message>
        <source>Multi language role if missing translation</source>
        <translation>缺少翻译时的处理方式</translation>
    </message>
    <message>
        <source>Use default language</source>
        <translation>使用默认语言</translation>
    </message>
    <message>
        <source>Leave blank</source>
        <translation>留空</translation>
    </message>
    <message>
        <source>HTML options</source>
        <translation>HTML 选项</translation>
    </message>
    <message>
        <source>Body style options</source>
        <translation>正文样式选项</translation>
    </message>
    <message>
        <source>General head options</source>
        <translation>常规 head 选项</translation>
    </message>
    <message>
        <source>Table of contents</source>
        <translation>目录</translation>
    </message>
    <message>
        <source>Generation</source>
        <translation>生成</translation>
    </message>
    <message>
        <source>Generate table of contents file</source>
        <translation>生成目录文件</translation>
    </message>
    <message>
        <source>Reset table of contents before generation</source>
        <translation>生成前重置目录</translation>
    </message>
    <message>
        <source>Include group headers</source>
        <translation>包含分组页眉</translation>
    </message>
    <message>
        <source>Include group footers</source>
        <translation>包含分组页脚</translation>
    </message>
    <message>
        <source>Include details</source>
        <translation>包含明细</translation>
    </message>
    <message>
        <source>Include report header</source>
        <translation>包含报表页眉</translation>
    </message>
    <message>
        <source>Include report footer</source>
        <translation>包含报表页脚</translation>
    </message>
    <message>
        <source>Output file</source>
        <translation>输出文件</translation>
    </message>
    <message>
        <source>Table of contents file name:</source>
        <translation>目录文件名：</translation>
    </message>
    <message>
        <source>Label size</source>
        <translation>标签大小</translation>
    </message>
    <message>
        <source>Width:</source>
        <translation>宽度：</translation>
    </message>
    <message>
        <source>Height:</source>
        <translation>高度：</translation>
    </message>
    <message>
        <source>Gaps</source>
        <translation>间距</translation>
    </message>
    <message>
        <source>Horizontal gap:</source>
        <translation>水平间距：</translation>
    </message>
    <message>
        <source>Vertical gap:</source>
        <translation>垂直间距：</translation>
    </message>
    <message>
        <source>Dimension</source>
        <translation>尺寸</translation>
    </message>
    <message>
        <source>Number of rows:</source>
        <translation>行数：</translation>
    </message>
    <message>
        <source>Number of columns:</source>
        <translation>列数：</translation>
    </message>
    <message>
        <source>Direction</source>
        <translation>方向</translation>
    </message>
    <message>
        <source>Horizontal</source>
        <translation>水平</translation>
    </message>
    <message>
        <source>Vertical</source>
        <translation>垂直</translation>
    </message>
    <message>
        <source>Custom data</source>
        <translation>自定义数据</translation>
    </message>
    <message>
        <source>Custom report data:</source>
        <translation>报表自定义数据：</translation>
    </message>
</context>
<context>
    <name>VERDPanelButtonsUI</name>
    <message>
        <source>Form</source>
        <translation>表单</translation>
    </message>
    <message>
        <source>Add</source>
        <translation>添加</translation>
    </message>
    <message>
        <source>Remove</source>
        <translation>删除</translation>
    </message>
    <message>
        <source>Move up</source>
        <translation>上移</translation>
    </message>
    <message>
        <source>Move down</source>
        <translation>下移</translation>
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
    <name>VERDParameterEditor</name>
    <message>
        <source>Open parameter file</source>
        <translation>打开参数文件</translation>
    </message>
</context>
<context>
    <name>VERDParameterEditorUI</name>
    <message>
        <source>Form</source>
        <translation>表单</translation>
    </message>
    <message>
        <source>Name</source>
        <translation>名称</translation>
    </message>
    <message>
        <source>Value</source>
        <translation>值</translation>
    </message>
    <message>
        <source>Load from file...</source>
        <translation>从文件加载...</translation>
    </message>
    <message>
        <source>Add</source>
        <translation>添加</translation>
    </message>
    <message>
        <source>Remove</source>
        <translation>删除</translation>
    </message>
</context>
<context>
    <name>VERDPreferencesDialog</name>
    <message>
        <source>Open Directory</source>
        <translation>打开目录</translation>
    </message>
</context>
<context>
    <name>VERDPreferencesDialogUI</name>
    <message>
        <source>Preferences</source>
        <translation>首选项</translation>
    </message>
    <message>
        <source>Report editor</source>
        <translation>报表编辑器</translation>
    </message>
    <message>
        <source>Default font</source>
        <translation>默认字体</translation>
    </message>
    <message>
        <source>Family</source>
        <translation>字体</translation>
    </message>
    <message>
        <source>Point size</source>
        <translation>字号</translation>
    </message>
    <message>
        <source>Font sample</source>
        <translation>字体示例</translation>
    </message>
    <message>
        <source>Default grid</source>
        <translation>默认网格</translation>
    </message>
    <message>
        <source>Visible</source>
        <translation>可见</translation>
    </message>
    <message>
        <source>Grid X</source>
        <translation>网格 X</translation>
    </message>
    <message>
        <source>Snap to grid</source>
        <translation>对齐到网格</translation>
    </message>
    <message>
        <source>Grid Y</source>
        <translation>网格 Y</translation>
    </message>
    <message>
        <source>Reset grid</source>
        <translation>重置网格</translation>
    </message>
    <message>
        <source>Default item sizes</source>
        <translation>默认元素大小</translation>
    </message>
    <message>
        <source>Field width</source>
        <translation>字段宽度</translation>
    </message>
    <message>
        <source> px</source>
        <translation> px</translation>
    </message>
    <message>
        <source>Field text</source>
        <translation>字段文本</translation>
    </message>
    <message>
        <source>Field height</source>
        <translation>字段高度</translation>
    </message>
    <message>
        <source>Files and paths</source>
        <translation>文件和路径</translation>
    </message>
    <message>
        <source>Default directories</source>
        <translation>默认目录</translation>
    </message>
    <message>
        <source>Report directory:</source>
        <translation>报表目录：</translation>
    </message>
    <message>
        <source>Output directory:</source>
        <translation>输出目录：</translation>
    </message>
    <message>
        <source>Template directory:</source>
        <translation>模板目录：</translation>
    </message>
    <message>
        <source>Zint directory:</source>
        <translation>Zint 目录：</translation>
    </message>
    <message>
        <source>Counters</source>
        <translation>计数器</translation>
    </message>
    <message>
        <source>Output file counter:</source>
        <translation>输出文件计数器：</translation>
    </message>
    <message>
        <source>HTML Output</source>
        <translation>HTML 输出</translation>
    </message>
    <message>
        <source>Sections build from one table</source>
        <translation>各区段由一个表格构成</translation>
    </message>
    <message>
        <source>Sections build from multiple tables</source>
        <translation>各区段由多个表格构成</translation>
    </message>
    <message>
        <source>CSS file:</source>
        <translation>CSS 文件：</translation>
    </message>
    <message>
        <source>Misc</source>
        <translation>其他</translation>
    </message>
    <message>
        <source>Miscellaneous</source>
        <translation>其他</translation>
    </message>
    <message>
        <source>Open report windows maximized</source>
        <translation>以最大化方式打开报表窗口</translation>
    </message>
    <message>
        <source>Encode stored database connection passwords</source>
        <translation>对保存的数据库连接密码进行编码</translation>
    </message>
    <message>
        <source>Printer</source>
        <translation>打印机</translation>
    </message>
    <message>
        <source>Printer resolution</source>
        <translation>打印机分辨率</translation>
    </message>
    <message>
        <source>High resolution</source>
        <translation>高分辨率</translation>
    </message>
    <message>
        <source>Screen resolution</source>
        <translation>屏幕分辨率</translation>
    </message>
    <message>
        <source>Printer DPI</source>
        <translation>打印机 DPI</translation>
    </message>
    <message>
        <source>Auto</source>
        <translation>自动</translation>
    </message>
    <message>
        <source>Default printer name</source>
        <translation>默认打印机名称</translation>
    </message>
    <message>
        <source>Print without printer dialog</source>
        <translation>打印时不显示打印机对话框</translation>
    </message>
    <message>
        <source>Custom</source>
        <translation>自定义</translation>
    </message>
    <message>
        <source>Custom settings:</source>
        <translation>自定义设置：</translation>
    </message>
</context>
<context>
    <name>VERDPrintWhenPanelUI</name>
    <message>
        <source>Identify</source>
        <translation>标识</translation>
    </message>
    <message>
        <source>Item ID:</source>
        <translation>元素 ID：</translation>
    </message>
    <message>
        <source>Zone ID:</source>
        <translation>区域 ID：</translation>
    </message>
    <message>
        <source>Function ID:</source>
        <translation>函数 ID：</translation>
    </message>
    <message>
        <source>Print when</source>
        <translation>打印条件</translation>
    </message>
    <message>
        <source>Print when expression:</source>
        <translation>打印条件表达式：</translation>
    </message>
    <message>
        <source>Print only when expression is true</source>
        <translation>仅当表达式为真时打印</translation>
    </message>
    <message>
        <source>HTML</source>
        <translation>HTML</translation>
    </message>
    <message>
        <source>HTML Options:</source>
        <translation>HTML 选项：</translation>
    </message>
    <message>
        <source>Dynamic position</source>
        <translation>动态位置</translation>
    </message>
    <message>
        <source>X pos:</source>
        <translation>X 位置：</translation>
    </message>
    <message>
        <source>Width:</source>
        <translation>宽度：</translation>
    </message>
    <message>
        <source>Offset mode</source>
        <translation>偏移模式</translation>
    </message>
    <message>
        <source>Y pos:</source>
        <translation>Y 位置：</translation>
    </message>
    <message>
        <source>Height:</source>
        <translation>高度：</translation>
    </message>
    <message>
        <source>Dynamic style</source>
        <translation>动态样式</translation>
    </message>
    <message>
        <source>Fill color:</source>
        <translation>填充颜色：</translation>
    </message>
    <message>
        <source>Line color:</source>
        <translation>线条颜色：</translation>
    </message>
    <message>
        <source>Line width:</source>
        <translation>线宽：</translation>
    </message>
    <message>
        <source>TOC</source>
        <translation>目录</translation>
    </message>
    <message>
        <source>Table of contents descriptor:</source>
        <translation>目录描述符：</translation>
    </message>
</context>
<context>
    <name>VERDPropertyEditor</name>
    <message>
        <source>Geometry editor</source>
        <translation>几何编辑器</translation>
    </message>
    <message>
        <source>Section type</source>
        <translation>区段类型</translation>
    </message>
    <message>
        <source>Section height</source>
        <translation>区段高度</translation>
    </message>
    <message>
        <source>Object name</source>
        <translation>对象名称</translation>
    </message>
    <message>
        <source>X position</source>
        <translation>X 位置</translation>
    </message>
    <message>
        <source>Y position</source>
        <translation>Y 位置</translation>
    </message>
    <message>
        <source>X2 position</source>
        <translation>X2 位置</translation>
    </message>
    <message>
        <source>Y2 position</source>
        <translation>Y2 位置</translation>
    </message>
    <message>
        <source>Width</source>
        <translation>宽度</translation>
    </message>
    <message>
        <source>Height</source>
        <translation>高度</translation>
    </message>
    <message>
        <source>Z-value</source>
        <translation>Z 值</translation>
    </message>
    <message>
        <source>Property</source>
        <translation>属性</translation>
    </message>
    <message>
        <source>Value</source>
        <translation>值</translation>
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
    <name>VERDScriptDialog</name>
    <message>
        <source>Script editor dialog</source>
        <translation>脚本编辑器</translation>
    </message>
    <message>
        <source>Scripts</source>
        <translation>脚本</translation>
    </message>
    <message>
        <source>Add</source>
        <translation>添加</translation>
    </message>
    <message>
        <source>Remove</source>
        <translation>删除</translation>
    </message>
    <message>
        <source>Script ID:</source>
        <translation>脚本 ID：</translation>
    </message>
    <message>
        <source>Expression builder...</source>
        <translation>表达式生成器...</translation>
    </message>
    <message>
        <source>Are you sure to remove script %1?</source>
        <translation>确定要删除脚本 %1 吗？</translation>
    </message>
</context>
<context>
    <name>VERDSectionDialogUI</name>
    <message>
        <source>Report section settings</source>
        <translation>报表区段设置</translation>
    </message>
    <message>
        <source>Section</source>
        <translation>区段</translation>
    </message>
    <message>
        <source>Section type:</source>
        <translation>区段类型：</translation>
    </message>
    <message>
        <source>Section ID:</source>
        <translation>区段 ID：</translation>
    </message>
    <message>
        <source>Dimension</source>
        <translation>尺寸</translation>
    </message>
    <message>
        <source>Height</source>
        <translation>高度</translation>
    </message>
    <message>
        <source> mm</source>
        <translation> mm</translation>
    </message>
    <message>
        <source>Break tolerance:</source>
        <translation>分页容差：</translation>
    </message>
    <message>
        <source>Options</source>
        <translation>选项</translation>
    </message>
    <message>
        <source>Automatic height</source>
        <translation>自动高度</translation>
    </message>
    <message>
        <source>Hide section if content is blank</source>
        <translation>内容为空时隐藏区段</translation>
    </message>
    <message>
        <source>Break to next page if singular</source>
        <translation>单独出现时移至下一页</translation>
    </message>
    <message>
        <source>Starts on new page</source>
        <translation>从新页开始</translation>
    </message>
    <message>
        <source>Anchor to page footer</source>
        <translation>锚定到页脚</translation>
    </message>
</context>
<context>
    <name>VERDSectionScene</name>
    <message>
        <source>Insert error</source>
        <translation>插入错误</translation>
    </message>
    <message>
        <source>Section properties...</source>
        <translation>区段属性...</translation>
    </message>
    <message>
        <source>Group settings...</source>
        <translation>分组设置...</translation>
    </message>
    <message>
        <source>Detail and groups...</source>
        <translation>明细与分组...</translation>
    </message>
    <message>
        <source>Item properties...</source>
        <translation>元素属性...</translation>
    </message>
    <message>
        <source>Copy</source>
        <translation>复制</translation>
    </message>
    <message>
        <source>Cut</source>
        <translation>剪切</translation>
    </message>
    <message>
        <source>Delete item</source>
        <translation>删除元素</translation>
    </message>
    <message>
        <source>Unlock item</source>
        <translation>解锁元素</translation>
    </message>
    <message>
        <source>Lock item</source>
        <translation>锁定元素</translation>
    </message>
    <message>
        <source>Bring to front</source>
        <translation>置于顶层</translation>
    </message>
    <message>
        <source>Move to back</source>
        <translation>置于底层</translation>
    </message>
    <message>
        <source>Paste</source>
        <translation>粘贴</translation>
    </message>
    <message>
        <source>Insert Field</source>
        <translation>插入字段</translation>
    </message>
    <message>
        <source>Insert Label</source>
        <translation>插入标签</translation>
    </message>
    <message>
        <source>Insert Text</source>
        <translation>插入文本</translation>
    </message>
    <message>
        <source>Insert Barcode</source>
        <translation>插入条形码</translation>
    </message>
</context>
<context>
    <name>VERDSetZoneDialog</name>
    <message>
        <source>Zone set dialog</source>
        <translation>设置区域</translation>
    </message>
    <message>
        <source>Zone set</source>
        <translation>区域设置</translation>
    </message>
    <message>
        <source>Zone ID:</source>
        <translation>区域 ID：</translation>
    </message>
</context>
<context>
    <name>VERDShapePropDialogUI</name>
    <message>
        <source>Shape properties</source>
        <translation>形状属性</translation>
    </message>
    <message>
        <source>Alignment</source>
        <translation>对齐</translation>
    </message>
    <message>
        <source>Automatic height</source>
        <translation>自动高度</translation>
    </message>
    <message>
        <source>Pin to right</source>
        <translation>固定到右侧</translation>
    </message>
    <message>
        <source>Adjust height to section</source>
        <translation>高度适应区段</translation>
    </message>
    <message>
        <source>Adjust height to zone</source>
        <translation>高度适应区域</translation>
    </message>
    <message>
        <source>Adjust height to page footer</source>
        <translation>高度延伸至页脚</translation>
    </message>
    <message>
        <source>Rounded corners</source>
        <translation>圆角</translation>
    </message>
    <message>
        <source>X Round value</source>
        <translation>X 圆角值</translation>
    </message>
    <message>
        <source>Y Round value</source>
        <translation>Y 圆角值</translation>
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
    <name>VERDSpecTextOptWidget</name>
    <message>
        <source>Form</source>
        <translation>表单</translation>
    </message>
    <message>
        <source>Text options</source>
        <translation>文本选项</translation>
    </message>
    <message>
        <source>Vertical alignment</source>
        <translation>垂直对齐</translation>
    </message>
    <message>
        <source>Top</source>
        <translation>上</translation>
    </message>
    <message>
        <source>Center</source>
        <translation>居中</translation>
    </message>
    <message>
        <source>Bottom</source>
        <translation>下</translation>
    </message>
    <message>
        <source>Character length</source>
        <translation>字符长度</translation>
    </message>
    <message>
        <source>Auto</source>
        <translation>自动</translation>
    </message>
    <message>
        <source>Rotation angle</source>
        <translation>旋转角度</translation>
    </message>
    <message>
        <source>Fill character</source>
        <translation>填充字符</translation>
    </message>
    <message>
        <source>Letter options</source>
        <translation>字母选项</translation>
    </message>
    <message>
        <source>Capitalization</source>
        <translation>大小写</translation>
    </message>
    <message>
        <source>Mixed case</source>
        <translation>保持原样</translation>
    </message>
    <message>
        <source>All uppercase</source>
        <translation>全部大写</translation>
    </message>
    <message>
        <source>All lowercase</source>
        <translation>全部小写</translation>
    </message>
    <message>
        <source>Small caps</source>
        <translation>小型大写字母</translation>
    </message>
    <message>
        <source>Capitalize</source>
        <translation>首字母大写</translation>
    </message>
    <message>
        <source>Letter spacing</source>
        <translation>字母间距</translation>
    </message>
    <message>
        <source>px</source>
        <translation> px</translation>
    </message>
</context>
<context>
    <name>VERDSqlConnectionDialogUI</name>
    <message>
        <source>Database connections</source>
        <translation>数据库连接</translation>
    </message>
    <message>
        <source>Connections</source>
        <translation>连接</translation>
    </message>
    <message>
        <source>Add</source>
        <translation>添加</translation>
    </message>
    <message>
        <source>Remove</source>
        <translation>删除</translation>
    </message>
    <message>
        <source>Connection properties</source>
        <translation>连接属性</translation>
    </message>
    <message>
        <source>Database driver</source>
        <translation>数据库驱动程序</translation>
    </message>
    <message>
        <source>Connection name</source>
        <translation>连接名称</translation>
    </message>
    <message>
        <source>Host name (IP address)</source>
        <translation>主机名（IP 地址）</translation>
    </message>
    <message>
        <source>Database name</source>
        <translation>数据库名称</translation>
    </message>
    <message>
        <source>Username</source>
        <translation>用户名</translation>
    </message>
    <message>
        <source>Password</source>
        <translation>密码</translation>
    </message>
    <message>
        <source>Port</source>
        <translation>端口</translation>
    </message>
    <message>
        <source>Default</source>
        <translation>默认</translation>
    </message>
    <message>
        <source>Options</source>
        <translation>选项</translation>
    </message>
    <message>
        <source>Status</source>
        <translation>状态</translation>
    </message>
    <message>
        <source>Connect</source>
        <translation>连接</translation>
    </message>
</context>
<context>
    <name>VERDTableItemDialog</name>
    <message>
        <source>Table settings</source>
        <translation>表格设置</translation>
    </message>
    <message>
        <source>Table Options</source>
        <translation>表格选项</translation>
    </message>
    <message>
        <source>Item model ID:</source>
        <translation>模型 ID：</translation>
    </message>
    <message>
        <source>Table view ID:</source>
        <translation>表格视图 ID：</translation>
    </message>
    <message>
        <source>Cell spacing:</source>
        <translation>单元格间距：</translation>
    </message>
    <message>
        <source>Visibility and Align</source>
        <translation>可见性与对齐</translation>
    </message>
    <message>
        <source>Show horizontal header</source>
        <translation>显示水平表头</translation>
    </message>
    <message>
        <source>Pin to left</source>
        <translation>固定到左侧</translation>
    </message>
    <message>
        <source>Show vertical header</source>
        <translation>显示垂直表头</translation>
    </message>
    <message>
        <source>Pin to right</source>
        <translation>固定到右侧</translation>
    </message>
    <message>
        <source>Show cell borders</source>
        <translation>显示单元格边框</translation>
    </message>
    <message>
        <source>Force aspect ratio</source>
        <translation>强制宽高比</translation>
    </message>
    <message>
        <source>Elided text mode</source>
        <translation>省略过长文本</translation>
    </message>
    <message>
        <source>Hidden rows:</source>
        <translation>隐藏的行：</translation>
    </message>
    <message>
        <source>Hidden columns:</source>
        <translation>隐藏的列：</translation>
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
    <name>VERDTextPropDialog</name>
    <message>
        <source>Select html file</source>
        <translation>选择 HTML 文件</translation>
    </message>
    <message>
        <source>Text files (*.html *.txt *.xml *.csv)</source>
        <translation>文本文件 (*.html *.txt *.xml *.csv)</translation>
    </message>
</context>
<context>
    <name>VERDTextPropDialogUI</name>
    <message>
        <source>Text properties</source>
        <translation>文本属性</translation>
    </message>
    <message>
        <source>Text source</source>
        <translation>文本来源</translation>
    </message>
    <message>
        <source>Text</source>
        <translation>文本</translation>
    </message>
    <message>
        <source>HTML code</source>
        <translation>HTML 代码</translation>
    </message>
    <message>
        <source>Options</source>
        <translation>选项</translation>
    </message>
    <message>
        <source>Automatic height</source>
        <translation>自动高度</translation>
    </message>
    <message>
        <source>Default size and margins</source>
        <translation>默认尺寸和边距</translation>
    </message>
    <message>
        <source>Use system font settings</source>
        <translation>使用系统字体设置</translation>
    </message>
    <message>
        <source>Markdown conversion</source>
        <translation>Markdown 转换</translation>
    </message>
    <message>
        <source>Break to page</source>
        <translation>跨页拆分</translation>
    </message>
    <message>
        <source>Adjust size in designer</source>
        <translation>在设计器中调整尺寸</translation>
    </message>
    <message>
        <source>Plain text</source>
        <translation>纯文本</translation>
    </message>
    <message>
        <source>Template mode</source>
        <translation>模板模式</translation>
    </message>
    <message>
        <source>Size correction</source>
        <translation>尺寸校正</translation>
    </message>
    <message>
        <source>Pin to right</source>
        <translation>固定到右侧</translation>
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
<context>
    <name>VERDVariableDialog</name>
    <message>
        <source>ID</source>
        <translation>ID</translation>
    </message>
    <message>
        <source>Expression</source>
        <translation>表达式</translation>
    </message>
    <message>
        <source>Function</source>
        <translation>函数</translation>
    </message>
    <message>
        <source>Scope</source>
        <translation>范围</translation>
    </message>
    <message>
        <source>Init.val.</source>
        <translation>初始值</translation>
    </message>
    <message>
        <source>var%1</source>
        <translation>var%1</translation>
    </message>
    <message>
        <source>Report</source>
        <translation>报表</translation>
    </message>
    <message>
        <source>Page</source>
        <translation>页面</translation>
    </message>
    <message>
        <source>Group</source>
        <translation>分组</translation>
    </message>
    <message>
        <source>The report still uses the variable %1.
Remove it all the same?</source>
        <translation>报表仍在使用变量 %1。
仍要删除它吗？</translation>
    </message>
    <message>
        <source>Group whose end resets %1:</source>
        <translation>结束时重置 %1 的分组：</translation>
    </message>
    <message>
        <source>Error</source>
        <translation>错误</translation>
    </message>
    <message>
        <source>%1 is no number.</source>
        <translation>%1 不是数字。</translation>
    </message>
</context>
<context>
    <name>VERDVariableDialogUI</name>
    <message>
        <source>Variable settings</source>
        <translation>变量设置</translation>
    </message>
    <message>
        <source>Add</source>
        <translation>添加</translation>
    </message>
    <message>
        <source>Remove</source>
        <translation>删除</translation>
    </message>
    <message>
        <source>Variable properties</source>
        <translation>变量属性</translation>
    </message>
    <message>
        <source>Variable ID</source>
        <translation>变量 ID</translation>
    </message>
    <message>
        <source>Variable expression</source>
        <translation>变量表达式</translation>
    </message>
    <message>
        <source>Function type</source>
        <translation>函数类型</translation>
    </message>
    <message>
        <source>Reset scope</source>
        <translation>重置范围</translation>
    </message>
    <message>
        <source>Initial value</source>
        <translation>初始值</translation>
    </message>
</context>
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
    <name>VERadizoBarcodeRenderer</name>
    <message>
        <source>Barcode error</source>
        <translation>条形码错误</translation>
    </message>
    <message>
        <source>Invalid SVG stream</source>
        <translation>SVG 数据流无效</translation>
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
    <name>VERadizoCrossTabItem</name>
    <message>
        <source>CROSS TABLE</source>
        <translation>交叉表</translation>
    </message>
    <message>
        <source>The cross table does not fit on the page.</source>
        <translation>交叉表超出了页面范围。</translation>
    </message>
    <message>
        <source>%1 has no column %2.</source>
        <translation>%1 没有列 %2。</translation>
    </message>
</context>
<context>
    <name>VERadizoDataFormat</name>
    <message>
        <source>true</source>
        <translation>是</translation>
    </message>
    <message>
        <source>false</source>
        <translation>否</translation>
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
    <message>
        <source>%1 has more records than %2, beside which it prints: the rest is missing.</source>
        <translation>%1 的记录多于与其并排打印的 %2：其余记录没有打印。</translation>
    </message>
    <message>
        <source>The datasource &quot;%1&quot; can&apos;t follow &quot;%2&quot;: nothing of it is printed. Let it open at the beginning of the report.</source>
        <translation>数据源“%1”无法跟随“%2”：其内容没有打印。请让它在报表开始时打开。</translation>
    </message>
    <message>
        <source>Of %1 only the first record is read: %2 does not go through it. It needs a detail of its own.</source>
        <translation>%1 只读取第一条记录：%2 不会遍历它。它需要自己的明细。</translation>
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
    <message>
        <source>There is no such variable.</source>
        <translation>没有这个变量。</translation>
    </message>
    <message>
        <source>There is no column %1.</source>
        <translation>没有 %1 列。</translation>
    </message>
</context>
<context>
    <name>VERadizoGraphItem</name>
    <message>
        <source>CUSTOM DRAWING (%1)</source>
        <translation>自定义绘图 (%1)</translation>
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
    <name>VERadizoItemModelDataSource</name>
    <message>
        <source>Item model not found. Data source ID: %1 Model ID: %2</source>
        <translation>找不到数据模型。数据源 ID：%1 模型 ID：%2</translation>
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
    <name>VERadizoPageOption</name>
    <message>
        <source>Untitled</source>
        <translation>未命名</translation>
    </message>
</context>
<context>
    <name>VERadizoPreviewWindow</name>
    <message>
        <source>Open report file</source>
        <translation>打开报表文件</translation>
    </message>
    <message>
        <source>Ctrl+O</source>
        <translation>Ctrl+O</translation>
    </message>
    <message>
        <source>&amp;About</source>
        <translation>关于(&amp;A)</translation>
    </message>
    <message>
        <source>About &amp;Qt</source>
        <translation>关于 Qt(&amp;Q)</translation>
    </message>
    <message>
        <source>Print the report</source>
        <translation>打印报表</translation>
    </message>
    <message>
        <source>Print</source>
        <translation>打印</translation>
    </message>
    <message>
        <source>Print report to PDF file</source>
        <translation>将报表输出为 PDF 文件</translation>
    </message>
    <message>
        <source>PDF</source>
        <translation>PDF</translation>
    </message>
    <message>
        <source>Print to PDF file</source>
        <translation>输出为 PDF 文件</translation>
    </message>
    <message>
        <source>Print report to SVG files</source>
        <translation>将报表输出为 SVG 文件</translation>
    </message>
    <message>
        <source>SVG</source>
        <translation>SVG</translation>
    </message>
    <message>
        <source>Print to SVG files</source>
        <translation>输出为 SVG 文件</translation>
    </message>
    <message>
        <source>Print report to XLS/HTML file</source>
        <translation>将报表输出为 XLS/HTML 文件</translation>
    </message>
    <message>
        <source>Print to XLS/HTML file</source>
        <translation>输出为 XLS/HTML 文件</translation>
    </message>
    <message>
        <source>Zoom in the page</source>
        <translation>放大页面</translation>
    </message>
    <message>
        <source>Zoom in</source>
        <translation>放大</translation>
    </message>
    <message>
        <source>Zoom in page</source>
        <translation>放大页面</translation>
    </message>
    <message>
        <source>Zoom out page</source>
        <translation>缩小页面</translation>
    </message>
    <message>
        <source>Zoom out</source>
        <translation>缩小</translation>
    </message>
    <message>
        <source>Original page size</source>
        <translation>页面原始大小</translation>
    </message>
    <message>
        <source>1:1</source>
        <translation>1:1</translation>
    </message>
    <message>
        <source>1:1 size</source>
        <translation>1:1 大小</translation>
    </message>
    <message>
        <source>First page</source>
        <translation>第一页</translation>
    </message>
    <message>
        <source>First</source>
        <translation>首页</translation>
    </message>
    <message>
        <source>Go to first page</source>
        <translation>转到第一页</translation>
    </message>
    <message>
        <source>Previous page</source>
        <translation>上一页</translation>
    </message>
    <message>
        <source>Previous</source>
        <translation>上一页</translation>
    </message>
    <message>
        <source>Go to previous page</source>
        <translation>转到上一页</translation>
    </message>
    <message>
        <source>Next page</source>
        <translation>下一页</translation>
    </message>
    <message>
        <source>Next</source>
        <translation>下一页</translation>
    </message>
    <message>
        <source>Go to next page</source>
        <translation>转到下一页</translation>
    </message>
    <message>
        <source>Last page</source>
        <translation>最后一页</translation>
    </message>
    <message>
        <source>Last</source>
        <translation>末页</translation>
    </message>
    <message>
        <source>Go to final page</source>
        <translation>转到最后一页</translation>
    </message>
    <message>
        <source>Go to page...</source>
        <translation>转到页...</translation>
    </message>
    <message>
        <source>Go to</source>
        <translation>转到</translation>
    </message>
    <message>
        <source>Go to specified page</source>
        <translation>转到指定页</translation>
    </message>
    <message>
        <source>Close</source>
        <translation>关闭</translation>
    </message>
    <message>
        <source>Exit preview</source>
        <translation>退出预览</translation>
    </message>
    <message>
        <source>Next report</source>
        <translation>下一个报表</translation>
    </message>
    <message>
        <source>Go to next report</source>
        <translation>转到下一个报表</translation>
    </message>
    <message>
        <source>Previous report</source>
        <translation>上一个报表</translation>
    </message>
    <message>
        <source>Go to previous report</source>
        <translation>转到上一个报表</translation>
    </message>
    <message>
        <source>One page</source>
        <translation>单页</translation>
    </message>
    <message>
        <source>One page mode</source>
        <translation>单页模式</translation>
    </message>
    <message>
        <source>Two pages</source>
        <translation>双页</translation>
    </message>
    <message>
        <source>Two pages mode</source>
        <translation>双页模式</translation>
    </message>
    <message>
        <source>Continous</source>
        <translation>连续</translation>
    </message>
    <message>
        <source>Continous mode</source>
        <translation>连续模式</translation>
    </message>
    <message>
        <source>Open VERadizo Intermediate report file</source>
        <translation>打开 VERadizo 中间报表文件</translation>
    </message>
    <message>
        <source>Show the application&apos;s About box</source>
        <translation>显示应用程序的“关于”对话框</translation>
    </message>
    <message>
        <source>Show the Qt library&apos;s About box</source>
        <translation>显示 Qt 库的“关于”对话框</translation>
    </message>
    <message>
        <source>&amp;File</source>
        <translation>文件(&amp;F)</translation>
    </message>
    <message>
        <source>&amp;View</source>
        <translation>视图(&amp;V)</translation>
    </message>
    <message>
        <source>&amp;Navigate</source>
        <translation>导航(&amp;N)</translation>
    </message>
    <message>
        <source>File</source>
        <translation>文件</translation>
    </message>
    <message>
        <source>View</source>
        <translation>视图</translation>
    </message>
    <message>
        <source>Page: </source>
        <translation>页：</translation>
    </message>
    <message>
        <source>Navigate</source>
        <translation>导航</translation>
    </message>
    <message>
        <source>%1 - %2</source>
        <translation>%1 - %2</translation>
    </message>
    <message>
        <source>About</source>
        <translation>关于</translation>
    </message>
    <message>
        <source>Report Preview</source>
        <translation>报表预览</translation>
    </message>
    <message>
        <source>Go to page</source>
        <translation>转到页</translation>
    </message>
    <message>
        <source>Page number:</source>
        <translation>页码：</translation>
    </message>
    <message>
        <source>Page: %1/%2</source>
        <translation>页：%1/%2</translation>
    </message>
    <message>
        <source>%1 %</source>
        <translation>%1 %</translation>
    </message>
    <message>
        <source>Save PDF File</source>
        <translation>保存 PDF 文件</translation>
    </message>
    <message>
        <source>Pdf files (*.pdf)</source>
        <translation>PDF 文件 (*.pdf)</translation>
    </message>
    <message>
        <source>Save to SVG File(s)</source>
        <translation>保存为 SVG 文件</translation>
    </message>
    <message>
        <source>Svg files (*.svg)</source>
        <translation>SVG 文件 (*.svg)</translation>
    </message>
    <message>
        <source>Save to XLS/HTML File</source>
        <translation>保存为 XLS/HTML 文件</translation>
    </message>
    <message>
        <source>Xls files (*.xls)</source>
        <translation>XLS 文件 (*.xls)</translation>
    </message>
    <message>
        <source>Printing report...</source>
        <translation>正在打印报表...</translation>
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
    <name>VERadizoTableItem</name>
    <message>
        <source>TABLE
Model: %1 View: %2</source>
        <translation>表格
模型：%1 视图：%2</translation>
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
    <name>VERadizoTextOutput</name>
    <message>
        <source>Invalid text output template.</source>
        <translation>文本输出模板无效。</translation>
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
