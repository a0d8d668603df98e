<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="zh_CN" sourcelanguage="es">
<context>
    <name>VCVentanaCliente</name>
    <message>
        <source>No hay fichas en %1</source>
        <translation>%1 中没有记录</translation>
    </message>
    <message>
        <source>Buscar por &amp;palabras...</source>
        <translation>按单词查找(&amp;P)...</translation>
    </message>
    <message>
        <source>Buscar por &amp;trozos de palabras...</source>
        <translation>按单词片段查找(&amp;T)...</translation>
    </message>
    <message>
        <source>&amp;Ver todos los campos de la lista</source>
        <translation>显示列表的所有字段(&amp;V)</translation>
    </message>
    <message>
        <source>Multipartir</source>
        <translation>拆分为多个</translation>
    </message>
    <message>
        <source>Se abrirán %1 vistas. ¿Continuar?</source>
        <translation>将打开 %1 个视图。是否继续？</translation>
    </message>
    <message>
        <source>Campos duplicados</source>
        <translation>重复字段</translation>
    </message>
    <message>
        <source>duplicados</source>
        <translation>重复项</translation>
    </message>
    <message>
        <source>Ninguna ficha repite el contenido de ese campo</source>
        <translation>没有记录在该字段中内容重复</translation>
    </message>
    <message>
        <source>No hay otro visor de %1</source>
        <translation>没有 %1 的其他视图</translation>
    </message>
    <message>
        <source>Generar vista con otro visor</source>
        <translation>用其他方式查看</translation>
    </message>
    <message>
        <source>Abra antes una lista de fichas</source>
        <translation>请先打开一个记录列表</translation>
    </message>
    <message>
        <source>La tabla %1 no tiene un índice para esta búsqueda</source>
        <translation>表 %1 没有用于此查找的索引</translation>
    </message>
    <message>
        <source>Seleccione antes una ficha</source>
        <translation>请先选择一条记录</translation>
    </message>
    <message>
        <source>Plurales</source>
        <translation>明细</translation>
    </message>
    <message>
        <source>Ver los dibujos de la lista en carr&amp;usel...</source>
        <translation>以封面流查看列表的图片(&amp;F)...</translation>
    </message>
    <message>
        <source>Dibujos</source>
        <translation>图片</translation>
    </message>
    <message>
        <source>Dibujos o textos</source>
        <translation>图片或文本</translation>
    </message>
    <message>
        <source>Ver la lista con sus p&amp;lurales...</source>
        <translation>显示列表及其明细(&amp;M)...</translation>
    </message>
    <message>
        <source>Ver los &amp;dibujos o textos de la lista...</source>
        <translation>显示列表的图片或文本(&amp;D)...</translation>
    </message>
</context>
</TS>
