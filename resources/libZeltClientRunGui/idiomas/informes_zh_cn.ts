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
</TS>
