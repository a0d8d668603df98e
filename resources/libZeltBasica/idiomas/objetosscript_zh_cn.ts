<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="zh_CN" sourcelanguage="es">
<context>
    <name>VByteArray</name>
    <message>
        <source>Índice o longitud fuera de los límites de un VByteArray</source>
        <translation>索引或长度超出 VByteArray 的范围</translation>
    </message>
</context>
<context>
    <name>VCGestorDispositivosSerie</name>
    <message>
        <source>None</source>
        <translation>无</translation>
    </message>
    <message>
        <source>Odd</source>
        <translation>奇校验</translation>
    </message>
    <message>
        <source>Even</source>
        <translation>偶校验</translation>
    </message>
    <message>
        <source>Mark</source>
        <translation>标记校验</translation>
    </message>
    <message>
        <source>Space</source>
        <translation>空格校验</translation>
    </message>
    <message>
        <source>Hardware</source>
        <translation>硬件</translation>
    </message>
    <message>
        <source>Xon/Xoff</source>
        <translation>Xon/Xoff</translation>
    </message>
</context>
<context>
    <name>VCProcesador</name>
    <message>
        <source>El objeto ya no existe</source>
        <translation>对象已不存在</translation>
    </message>
    <message>
        <source>La operación se ha interrumpido</source>
        <translation>操作已中断</translation>
    </message>
    <message>
        <source>No se ha podido guardar el fichero recibido %1: %2</source>
        <translation>无法保存收到的文件 %1：%2</translation>
    </message>
</context>
<context>
    <name>VXmlReader</name>
    <message>
        <source>No se leen entidades externas: %1</source>
        <translation>不读取外部实体：%1</translation>
    </message>
</context>
<context>
    <name>XMLHttpRequestClass</name>
    <message>
        <source>Una cabecera HTTP no puede contener saltos de línea</source>
        <translation>HTTP 标头不能包含换行符</translation>
    </message>
</context>
</TS>
