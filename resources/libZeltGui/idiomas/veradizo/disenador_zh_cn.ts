<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="zh_CN" sourcelanguage="en">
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
</TS>
