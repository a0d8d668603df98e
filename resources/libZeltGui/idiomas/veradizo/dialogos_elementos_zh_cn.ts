<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="zh_CN" sourcelanguage="en">
<context>
    <name>QObject</name>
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
</TS>
