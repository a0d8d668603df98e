<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="zh_CN" sourcelanguage="es">
<context>
    <name>VCImpresorInformes</name>
    <message>
        <source>Informe: %1</source>
        <translation>报表：%1</translation>
    </message>
    <message>
        <source>Imprimir a fichero</source>
        <translation>打印到文件</translation>
    </message>
    <message>
        <source>Ficheros de impresión (*.pdf *.ps)</source>
        <translation>打印文件 (*.pdf *.ps)</translation>
    </message>
    <message>
        <source>Error de lectura al calcular informe</source>
        <translation>排版报表时读取出错</translation>
    </message>
    <message>
        <source>Error de lectura al imprimir informe</source>
        <translation>打印报表时读取出错</translation>
    </message>
    <message>
        <source>No se ha podido imprimir &quot;%1&quot;</source>
        <translation>无法打印“%1”</translation>
    </message>
    <message>
        <source>Falta la ruta del fichero</source>
        <translation>缺少文件路径</translation>
    </message>
    <message>
        <source>Cancelar</source>
        <translation>取消</translation>
    </message>
</context>
<context>
    <name>VCPrintOutput</name>
    <message>
        <source>No hay ninguna impresora instalada</source>
        <translation>没有安装打印机</translation>
    </message>
    <message>
        <source>La impresora %1 no está disponible</source>
        <translation>打印机 %1 不可用</translation>
    </message>
</context>
<context>
    <name>VCPVControlPrintPreview</name>
    <message>
        <source>Ajustar ancho</source>
        <translation>适合宽度</translation>
    </message>
    <message>
        <source>Ajustar página</source>
        <translation>适合页面</translation>
    </message>
    <message>
        <source>Aumentar zoom</source>
        <translation>放大</translation>
    </message>
    <message>
        <source>Reducir zoom</source>
        <translation>缩小</translation>
    </message>
    <message>
        <source>Orientación vertical</source>
        <translation>纵向</translation>
    </message>
    <message>
        <source>Orientación horizontal</source>
        <translation>横向</translation>
    </message>
    <message>
        <source>Primera página</source>
        <translation>第一页</translation>
    </message>
    <message>
        <source>Página anterior</source>
        <translation>上一页</translation>
    </message>
    <message>
        <source>Página siguiente</source>
        <translation>下一页</translation>
    </message>
    <message>
        <source>Ultima página</source>
        <translation>最后一页</translation>
    </message>
    <message>
        <source>Vista página simple</source>
        <translation>单页视图</translation>
    </message>
    <message>
        <source>Vista doble página</source>
        <translation>双页视图</translation>
    </message>
    <message>
        <source>Vista múltiples páginas</source>
        <translation>多页视图</translation>
    </message>
    <message>
        <source>Configurar página</source>
        <translation>页面设置</translation>
    </message>
    <message>
        <source>Imprimir</source>
        <translation>打印</translation>
    </message>
    <message>
        <source>Imprimir a fichero</source>
        <translation>打印到文件</translation>
    </message>
    <message>
        <source>Cerrar</source>
        <translation>关闭</translation>
    </message>
    <message>
        <source>Invertir informe</source>
        <translation>反转报表</translation>
    </message>
    <message>
        <source>El informe %1 tiene agrupamientos que marcan el orden</source>
        <translation>报表 %1 的分组决定其顺序</translation>
    </message>
</context>
<context>
    <name>VCImpresorasLogicasTreeModel</name>
    <message>
        <source>Impresora lógica</source>
        <translation>逻辑打印机</translation>
    </message>
    <message>
        <source>Conectada a</source>
        <translation>连接到</translation>
    </message>
    <message>
        <source>Origen del papel</source>
        <translation>纸张来源</translation>
    </message>
    <message>
        <source>Sin conectar</source>
        <translation>未连接</translation>
    </message>
    <message>
        <source>OnlyOne</source>
        <translation>唯一纸盒</translation>
    </message>
    <message>
        <source>Lower</source>
        <translation>下层纸盒</translation>
    </message>
    <message>
        <source>Middle</source>
        <translation>中层纸盒</translation>
    </message>
    <message>
        <source>Manual</source>
        <translation>手动送纸</translation>
    </message>
    <message>
        <source>Envelope</source>
        <translation>信封</translation>
    </message>
    <message>
        <source>EnvelopeManual</source>
        <translation>信封（手动送纸）</translation>
    </message>
    <message>
        <source>Auto</source>
        <translation>自动</translation>
    </message>
    <message>
        <source>Tractor</source>
        <translation>链式送纸</translation>
    </message>
    <message>
        <source>SmallFormat</source>
        <translation>小幅面</translation>
    </message>
    <message>
        <source>LargeFormat</source>
        <translation>大幅面</translation>
    </message>
    <message>
        <source>LargeCapacity</source>
        <translation>大容量纸盒</translation>
    </message>
    <message>
        <source>Cassette</source>
        <translation>纸匣</translation>
    </message>
    <message>
        <source>FormSource</source>
        <translation>按纸张规格</translation>
    </message>
    <message>
        <source>MaxPageSource</source>
        <translation>最后一个来源</translation>
    </message>
</context>
<context>
    <name>VConfigImpresorasLogicasDlg</name>
    <message>
        <source>Conexiones a impresoras</source>
        <translation>打印机连接</translation>
    </message>
    <message>
        <source>Impresoras lógicas</source>
        <translation>逻辑打印机</translation>
    </message>
    <message>
        <source>Salir</source>
        <translation>关闭</translation>
    </message>
</context>
</TS>
