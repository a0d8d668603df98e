<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="zh_CN" sourcelanguage="en">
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
</TS>
