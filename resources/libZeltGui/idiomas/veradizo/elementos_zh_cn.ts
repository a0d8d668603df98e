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
    <name>VERadizoCrossTabItem</name>
    <message>
        <source>CROSS TABLE</source>
        <translation>交叉表</translation>
    </message>
    <message>
        <source>The cross table does not fit on the page.</source>
        <translation>交叉表超出了页面范围。</translation>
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
    <name>VERadizoTableItem</name>
    <message>
        <source>TABLE
Model: %1 View: %2</source>
        <translation>表格
模型：%1 视图：%2</translation>
    </message>
</context>
</TS>
