<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="zh_CN" sourcelanguage="es">
<context>
    <name>Drafton</name>
    <message>
        <source>Subobjetos</source>
        <translation>子对象</translation>
    </message>
    <message>
        <source>Ningún objeto elegido</source>
        <translation>未选择对象</translation>
    </message>
    <message>
        <source>&amp;Ir al objeto de la propiedad</source>
        <translation>转到属性的对象(&amp;G)</translation>
    </message>
    <message>
        <source>Crear el objeto de la &amp;propiedad</source>
        <translation>创建属性的对象(&amp;P)</translation>
    </message>
    <message>
        <source>Propiedades</source>
        <translation>属性</translation>
    </message>
    <message>
        <source>El identificador %1 no es válido o ya existe.</source>
        <translation>标识符 %1 无效或已存在。</translation>
    </message>
</context>
</TS>
