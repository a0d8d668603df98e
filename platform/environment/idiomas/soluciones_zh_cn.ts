<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="zh_CN" sourcelanguage="es">
<context>
    <name>Drafton</name>
    <message>
        <source>Carpetas compartidas</source>
        <translation>共享文件夹</translation>
    </message>
    <message>
        <source>Crear directorio...</source>
        <translation>创建目录...</translation>
    </message>
    <message>
        <source>Enviar ficheros...</source>
        <translation>上传文件...</translation>
    </message>
    <message>
        <source>Descargar...</source>
        <translation>下载...</translation>
    </message>
    <message>
        <source>Renombrar...</source>
        <translation>重命名...</translation>
    </message>
    <message>
        <source>Eliminar</source>
        <translation>删除</translation>
    </message>
    <message>
        <source>Actualizar</source>
        <translation>刷新</translation>
    </message>
    <message>
        <source>%1 no comparte ninguna carpeta con usted</source>
        <translation>%1 没有与您共享任何文件夹</translation>
    </message>
    <message>
        <source>Enviar ficheros</source>
        <translation>上传文件</translation>
    </message>
    <message>
        <source>Ya existe %1. ¿Reemplazarlo?</source>
        <translation>%1 已存在。是否替换？</translation>
    </message>
    <message>
        <source>Descargar</source>
        <translation>下载</translation>
    </message>
    <message>
        <source>Renombrar</source>
        <translation>重命名</translation>
    </message>
    <message>
        <source>Nuevo nombre:</source>
        <translation>新名称：</translation>
    </message>
    <message>
        <source>&quot;%1&quot; no vale como nombre</source>
        <translation>“%1”不是有效的名称</translation>
    </message>
    <message>
        <source>%1 elementos</source>
        <translation>%1 项</translation>
    </message>
    <message>
        <source>¿Eliminar %1 del servidor? No se puede deshacer.</source>
        <translation>要从服务器删除 %1 吗？此操作无法撤销。</translation>
    </message>
    <message>
        <source>Carpetas com&amp;partidas</source>
        <translation>共享文件夹(&amp;F)</translation>
    </message>
    <message>
        <source>El proyecto %1 no admite objetos de tipo %2.</source>
        <translation>项目 %1 不能包含 %2 类型的对象。</translation>
    </message>
    <message>
        <source>El proyecto %1 ya tiene un objeto %2.</source>
        <translation>项目 %1 中已有对象 %2。</translation>
    </message>
    <message>
        <source>%1 usa %2, que no se ve desde el proyecto %3.</source>
        <translation>%1 使用了 %2，而项目 %3 无法访问它。</translation>
    </message>
    <message>
        <source>¿Mover %1 al proyecto %2? Se cerrarán los editores y no se podrá deshacer nada de lo anterior.</source>
        <translation>要将 %1 移动到项目 %2 吗？编辑器将关闭，此前的操作将无法撤销。</translation>
    </message>
    <message>
        <source>Mover objeto</source>
        <translation>移动对象</translation>
    </message>
    <message>
        <source>&amp;Mover a otra carpeta...</source>
        <translation>移动到其他文件夹(&amp;M)...</translation>
    </message>
    <message>
        <source>Mover a un proyecto &amp;heredado...</source>
        <translation>移动到继承的项目(&amp;H)...</translation>
    </message>
    <message>
        <source>Propieda&amp;des de la carpeta...</source>
        <translation>文件夹属性(&amp;I)...</translation>
    </message>
    <message>
        <source>Nuevo proyecto de datos</source>
        <translation>新建数据项目</translation>
    </message>
    <message>
        <source>Nuevo proyecto de aplicación</source>
        <translation>新建应用项目</translation>
    </message>
    <message>
        <source>Propiedades del proyecto</source>
        <translation>项目属性</translation>
    </message>
    <message>
        <source>&amp;Esquema de la solución</source>
        <translation>解决方案图(&amp;D)</translation>
    </message>
    <message>
        <source>Esquema de la solución</source>
        <translation>解决方案图</translation>
    </message>
    <message>
        <source>&amp;Soluciones compartidas</source>
        <translation>共享解决方案(&amp;S)</translation>
    </message>
    <message>
        <source>Soluciones compartidas</source>
        <translation>共享解决方案</translation>
    </message>
    <message>
        <source>Toda la solución</source>
        <translation>整个解决方案</translation>
    </message>
    <message>
        <source>Solo el proyecto</source>
        <translation>仅本项目</translation>
    </message>
    <message>
        <source>No se ha mirado en los proyectos con contraseña: %1</source>
        <translation>已跳过有密码的项目：%1</translation>
    </message>
    <message>
        <source>Ningún objeto</source>
        <translation>没有对象</translation>
    </message>
    <message>
        <source>1 objeto</source>
        <translation>1 个对象</translation>
    </message>
    <message>
        <source>%1 objetos</source>
        <translation>%1 个对象</translation>
    </message>
    <message>
        <source>Refrescar</source>
        <translation>刷新</translation>
    </message>
    <message>
        <source>Del objeto actual</source>
        <translation>针对当前对象</translation>
    </message>
    <message>
        <source>Distinguir mayúsculas</source>
        <translation>区分大小写</translation>
    </message>
    <message>
        <source>Texto</source>
        <translation>文本</translation>
    </message>
    <message>
        <source>Buscar</source>
        <translation>查找</translation>
    </message>
    <message>
        <source>Errores</source>
        <translation>错误</translation>
    </message>
    <message>
        <source>Usos del objeto</source>
        <translation>对象的使用情况</translation>
    </message>
    <message>
        <source>Objetos usados</source>
        <translation>使用的对象</translation>
    </message>
    <message>
        <source>Resultados en objetos</source>
        <translation>对象查找结果</translation>
    </message>
    <message>
        <source>Buscar &amp;errores</source>
        <translation>查找错误(&amp;E)</translation>
    </message>
    <message>
        <source>Dónde se usa</source>
        <translation>使用位置</translation>
    </message>
    <message>
        <source>&amp;Qué usa</source>
        <translation>它使用的对象(&amp;E)</translation>
    </message>
    <message>
        <source>Buscar en &amp;objetos</source>
        <translation>在对象中查找(&amp;O)</translation>
    </message>
    <message>
        <source>Objeto encontrado siguiente</source>
        <translation>下一个找到的对象</translation>
    </message>
    <message>
        <source>Objeto encontrado anterior</source>
        <translation>上一个找到的对象</translation>
    </message>
    <message>
        <source>&amp;Nueva solución...</source>
        <translation>新建解决方案(&amp;N)...</translation>
    </message>
    <message>
        <source>Proyectos heredados</source>
        <translation>继承的项目</translation>
    </message>
    <message>
        <source>Dibujos</source>
        <translation>图片</translation>
    </message>
    <message>
        <source>Sin nombre</source>
        <translation>未命名</translation>
    </message>
    <message>
        <source>Proyectos de %1</source>
        <translation>%1 的项目</translation>
    </message>
    <message>
        <source>Guardados (en azul los que no están abiertos; doble clic los abre):</source>
        <translation>已保存的项目（蓝色表示未打开，双击可打开）：</translation>
    </message>
    <message>
        <source>Abiertos, con su herencia:</source>
        <translation>已打开的项目及其继承：</translation>
    </message>
    <message>
        <source>No se encuentra el proyecto %1. ¿Ha de dejar %2 de heredar de él?</source>
        <translation>找不到项目 %1。是否让 %2 不再继承它？</translation>
    </message>
    <message>
        <source>Pro&amp;yectos de la solución...</source>
        <translation>解决方案的项目(&amp;J)...</translation>
    </message>
    <message>
        <source>Nuevo proyecto de da&amp;tos...</source>
        <translation>新建数据项目(&amp;T)...</translation>
    </message>
    <message>
        <source>Nuevo proyecto de &amp;aplicación...</source>
        <translation>新建应用项目(&amp;A)...</translation>
    </message>
    <message>
        <source>Pr&amp;opiedades del proyecto...</source>
        <translation>项目属性(&amp;P)...</translation>
    </message>
    <message>
        <source>&amp;Quitar herencias perdidas...</source>
        <translation>移除丢失的继承(&amp;M)...</translation>
    </message>
    <message>
        <source>E&amp;liminar proyecto...</source>
        <translation>删除项目(&amp;L)...</translation>
    </message>
    <message>
        <source>Proyecto y heredados</source>
        <translation>本项目及继承的项目</translation>
    </message>
</context>
</TS>
