<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="zh_CN" sourcelanguage="es">
<context>
    <name>VCEsquemaRunDlg</name>
    <message>
        <source>Seleccione un camino</source>
        <translation>请选择一条路径</translation>
    </message>
    <message>
        <source>Cerrar</source>
        <translation>关闭</translation>
    </message>
    <message>
        <source>Seleccione uno de los caminos de %1 a %2</source>
        <translation>请选择从 %1 到 %2 的一条路径</translation>
    </message>
    <message>
        <source> de los </source>
        <translation>，属于</translation>
    </message>
    <message>
        <source> del </source>
        <translation>，属于当前</translation>
    </message>
</context>
</TS>
