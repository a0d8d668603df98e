<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="zh_CN" sourcelanguage="es">
<context>
    <name>VCVentanaCliente</name>
    <message>
        <source>Página web</source>
        <translation>网页</translation>
    </message>
</context>
</TS>
