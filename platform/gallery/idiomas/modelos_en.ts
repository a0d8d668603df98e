<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en" sourcelanguage="es">
<context>
    <name>Galeria</name>
    <message>
        <source>Listas y árboles</source>
        <translation>Lists and trees</translation>
    </message>
    <message>
        <source>Dibujo y calendario</source>
        <translation>Drawing and calendar</translation>
    </message>
    <message>
        <source>Instrumentos</source>
        <translation>Instruments</translation>
    </message>
    <message>
        <source>Zona %1</source>
        <translation>Region %1</translation>
    </message>
    <message>
        <source>Total</source>
        <translation>Total</translation>
    </message>
    <message>
        <source>Árbol</source>
        <translation>Tree</translation>
    </message>
    <message>
        <source>Tabla con pie y navegador</source>
        <translation>Table with footer and navigator</translation>
    </message>
    <message>
        <source>Fuentes</source>
        <translation>Fonts</translation>
    </message>
    <message>
        <source>Negrita</source>
        <translation>Bold</translation>
    </message>
    <message>
        <source>Cursiva</source>
        <translation>Italic</translation>
    </message>
    <message>
        <source>Subrayado</source>
        <translation>Underline</translation>
    </message>
    <message>
        <source>Tachado</source>
        <translation>Strike out</translation>
    </message>
    <message>
        <source>Original centrado</source>
        <translation>Original centred</translation>
    </message>
    <message>
        <source>Estirar / Encoger</source>
        <translation>Stretch / Shrink</translation>
    </message>
    <message>
        <source>Proporcionar sin ampliar</source>
        <translation>Fit without enlarging</translation>
    </message>
    <message>
        <source>Proporcionar</source>
        <translation>Fit</translation>
    </message>
    <message>
        <source>Mosaico</source>
        <translation>Tile</translation>
    </message>
    <message>
        <source>Original</source>
        <translation>Original</translation>
    </message>
</context>
</TS>
