<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_US" sourcelanguage="es">
<context>
    <name>VImageEdit</name>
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
        <source>Tamaño original centrado</source>
        <translation>Original size, centred</translation>
    </message>
    <message>
        <source>Cortar</source>
        <translation>Cut</translation>
    </message>
    <message>
        <source>Copiar</source>
        <translation>Copy</translation>
    </message>
    <message>
        <source>Pegar</source>
        <translation>Paste</translation>
    </message>
    <message>
        <source>Elegir imagen...</source>
        <translation>Choose picture...</translation>
    </message>
    <message>
        <source>Elegir imagen</source>
        <translation>Choose picture</translation>
    </message>
    <message>
        <source>No se ha podido leer la imagen:
%1</source>
        <translation>The picture could not be read:
%1</translation>
    </message>
</context>
</TS>
