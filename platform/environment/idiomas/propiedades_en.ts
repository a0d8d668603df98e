<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en" sourcelanguage="es">
<context>
    <name>Drafton</name>
    <message>
        <source>Subobjetos</source>
        <translation>Sub-objects</translation>
    </message>
    <message>
        <source>Ningún objeto elegido</source>
        <translation>No object chosen</translation>
    </message>
    <message>
        <source>&amp;Ir al objeto de la propiedad</source>
        <translation>&amp;Go to the property&apos;s object</translation>
    </message>
    <message>
        <source>Crear el objeto de la &amp;propiedad</source>
        <translation>Create the &amp;property&apos;s object</translation>
    </message>
    <message>
        <source>Propiedades</source>
        <translation>Properties</translation>
    </message>
    <message>
        <source>El identificador %1 no es válido o ya existe.</source>
        <translation>The identifier %1 is not valid or is taken.</translation>
    </message>
</context>
</TS>
