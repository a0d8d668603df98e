<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="zh_CN" sourcelanguage="es">
<context>
    <name>QObject</name>
    <message>
        <source>Errores:

</source>
        <translation>错误：

</translation>
    </message>
    <message>
        <source>Solución inexistente</source>
        <translation>解决方案不存在</translation>
    </message>
    <message>
        <source>No se ha podido crear el directorio temporal %1</source>
        <translation>无法创建临时目录 %1</translation>
    </message>
    <message>
        <source>Cancelar</source>
        <translation>取消</translation>
    </message>
    <message>
        <source>Generando instalación</source>
        <translation>正在生成安装包</translation>
    </message>
    <message>
        <source>Información básica y recursos</source>
        <translation>基本信息和资源</translation>
    </message>
    <message>
        <source>Solución</source>
        <translation>解决方案</translation>
    </message>
    <message>
        <source>Cancelado por el usuario</source>
        <translation>已被用户取消</translation>
    </message>
    <message>
        <source>Información base: Verifique la existencia y los permisos de acceso del fichero de configuración de la instalación.</source>
        <translation>基本信息：请检查安装配置文件是否存在及其访问权限。</translation>
    </message>
    <message>
        <source>Logo: %1 no agregado. Verifique la existencia y los permisos de acceso del fichero.</source>
        <translation>徽标：未添加 %1。请检查文件是否存在及其访问权限。</translation>
    </message>
    <message>
        <source>Banner: %1 no agregado. Verifique la existencia y los permisos de acceso del fichero.</source>
        <translation>横幅：未添加 %1。请检查文件是否存在及其访问权限。</translation>
    </message>
    <message>
        <source>Licencia: %1 no agregado. Verifique la existencia y los permisos de acceso del fichero.</source>
        <translation>许可证：未添加 %1。请检查文件是否存在及其访问权限。</translation>
    </message>
    <message>
        <source>No se ha podido leer la lista de proyectos de %1</source>
        <translation>无法读取 %1 的项目列表</translation>
    </message>
    <message>
        <source>Proyecto: %1 no agregado. Verifique la existencia y los permisos del fichero correspondiente al proyecto y también de sus adjuntos en la carpeta de la solución.</source>
        <translation>项目：未添加 %1。请检查解决方案文件夹中的项目文件及其附件是否存在及其权限。</translation>
    </message>
    <message>
        <source>Ficheros de datos</source>
        <translation>数据文件</translation>
    </message>
    <message>
        <source>Fichero de datos: %1 no agregado. Verifique la existencia y los permisos de acceso del fichero correspondiente.</source>
        <translation>数据文件：未添加 %1。请检查文件是否存在及其访问权限。</translation>
    </message>
</context>
<context>
    <name>VCMapEstibador</name>
    <message>
        <source>Enviando %1 al servidor %2</source>
        <translation>正在将 %1 发送到服务器 %2</translation>
    </message>
    <message>
        <source>No se puede abrir fichero %1</source>
        <translation>无法打开文件 %1</translation>
    </message>
    <message>
        <source>Importar solución paso 2</source>
        <translation>导入解决方案，第 2 步</translation>
    </message>
    <message>
        <source>Adjuntar fichero a solución</source>
        <translation>将文件附加到解决方案</translation>
    </message>
</context>
</TS>
